/*
 * Checks who gets which character by which name and secret, what a ticket is worth, and how the
 * database and key files come through restarts, damage and other versions. A client gets a ticket
 * for its name and secret, goes to the gate, logs in with the token, and then creates a character
 * or enters with one. Meet shortens this to one word: the character's name, "new" or "refused".
 * Tests of old or unusual states write into the database within Restart and then look at what the
 * server makes of it.
 */
using System.Net;
using System.Security.Cryptography;
using System.Text;
using DataProperty;
using Microsoft.Data.Sqlite;

namespace HomeServer.Tests;

public class LoginTests
{
    [Fact]
    public void A_name_belongs_to_whoever_came_first()
    {
        using var home = new TestHome();
        using var owner = home.InTown("Anna");
        foreach (var secret in new[] { "guessed", "" })
        {
            using var thief = home.Client("Anna", secret);
            thief.ToGate();
            // The wrong secret shows itself only at the login: a ticket is handed out, but its
            // token doesn't open the account.
            Assert.Equal((int)ErrorCode.BadToken, thief.Wait<MSG_CG_LOGIN, MSG_GC_LOGIN_RESULT>(new() { AccountId = "Anna", Token = thief.Ticket.Token }).Result);
            // A ticket of one's own doesn't open another's account.
            Assert.Equal((int)ErrorCode.BadToken, thief.Wait<MSG_CG_LOGIN, MSG_GC_LOGIN_RESULT>(new() { AccountId = "Anna", Token = 0 }).Result);
        }
        // "sesame" is part of the secret that clients have by default, so no file may hold it in
        // plain text. The key files are left out of the search.
        Assert.DoesNotContain(Directory.GetFiles(home.Data), file => !file.EndsWith(".pem") && File.ReadAllText(file).Contains("sesame"));
    }

    [Fact]
    public void Any_name_of_ones_own_leads_to_its_character()
    {
        using var home = new TestHome();
        using (var old = home.Client("Old name"))
        {
            old.ToGate();
            old.Ask(new MSG_CG_LOGIN { AccountId = "Old name", Token = old.Ticket.Token });
            foreach (var name in new[] { "Willow", "Reed" }) old.Create(name);
            // Reed is entered and so becomes the one played last, which is where the account's
            // name has to lead. A character's own name leads to that character, whichever was
            // played last.
            old.Enter(old.Wait<MSG_CG_CHARACTER_LIST, MSG_GC_CHARACTER_LIST>(new()).List.Single(one => one.Name == "Reed").Uid);
        }
        // By the account the one who was played last.
        foreach (var (name, who) in new[] { ("Willow", "Willow"), ("REED", "Reed"), ("Old name", "Reed"), ("old NAME", "Reed") }) Assert.Equal(who, Meet(home, name));
        // Neither a stranger nor the same player on another machine.
        foreach (var name in new[] { "Willow", "willow", "old name" }) Assert.Equal("refused", Meet(home, name, "another secret"));
    }

    [Fact]
    public void Names_that_older_servers_gave_twice_lead_everybody_to_their_own()
    {
        using var home = new TestHome();
        // What is written here is what the server finds when it starts again.
        home.Restart(() =>
        {
            using var database = new Database(Path.Combine(home.Data, "home.db"), _ => { });
            // Who came by his character's name, or in other capitals, got another account, which may have stayed empty.
            (string Name, string Secret, string Character)[] accounts =
                [("Anna", "mine", "Willow"), ("Willow", "mine", "Brook"), ("reed", "mine", ""), ("Reed", "other", "Heron"), ("ANNA", "other", "Pine"), ("Finch", "gone", "")];
            foreach (var (name, secret, character) in accounts)
            {
                // The hash covers the account's name as well as the secret. The same secret
                // therefore gives another hash under each name, also under other capitals, and can
                // be compared only together with the name as it was stored.
                database.Run("INSERT INTO accounts(name, secret) VALUES($1, $2)", name, SHA256.HashData(Encoding.UTF8.GetBytes(name + "\n" + secret)));
                // Has to follow the insert directly on the same connection, or it would give the
                // id of another row.
                var id = (int)database.Number("SELECT last_insert_rowid()");
                if (character != "") new Characters(database).Add(id, new(0, character, 2, 1, 1, 1001));
            }
        });
        string[] Come(string secret) => [.. new[] { "Anna", "Willow", "Brook", "reed", "Reed", "ANNA" }.Select(name => Meet(home, name, secret))];
        // "Willow" is a character of one account and the name of another, whose character is
        // Brook; the character goes first. "reed" is refused although this secret has an account
        // of that spelling, because that account is empty and the other player's Reed has Heron.
        Assert.Equal(["Willow", "Willow", "Brook", "refused", "refused", "Willow"], Come("mine"));
        // The same names seen by the other player: "Anna" and "ANNA" both lead to Pine here and to
        // Willow above, so with names that differ only in capitals the secret decides.
        Assert.Equal(["Pine", "refused", "refused", "Heron", "Heron", "Pine"], Come("other"));
        // What stayed empty makes way.
        home.InTown("Finch").Dispose();
        // The newcomer has made a character, so from now on the name is Finch's, and the secret of
        // the former empty account no longer opens it.
        Assert.Equal(["Finch", "refused"], [Meet(home, "Finch"), Meet(home, "Finch", "gone")]);
    }

    [Fact]
    public void A_name_with_which_nobody_has_entered_is_kept_by_nobody()
    {
        using var home = new TestHome();
        // Asking for a ticket is enough to hold the name for a while, even without going to the
        // gate.
        home.Client("Anna", "first").Dispose();
        // For some minutes he may still come and make a character.
        Assert.Equal("refused", Meet(home, "anna", "second"));
        // One second more than ten minutes, after which the name is free again.
        home.PassAtOnce(601);
        Assert.Equal("new", Meet(home, "anna", "second"));
    }

    [Fact]
    public void A_name_is_held_against_other_players_characters_until_its_owner_has_made_one()
    {
        using var home = new TestHome();
        using var owner = home.Client("Reed", "first");
        // Logged in, but without a character: the name is held by the account alone.
        owner.Login();
        using var other = home.Client("Willow", "second");
        other.Login();
        Assert.Equal((int)ErrorCode.NameExisted, other.Create("reed").Result);
        // By the same name he may have another one.
        Assert.Equal((int)ErrorCode.Success, owner.Create("Brook").Result);
        // Owner's first character is called Brook, so the name Reed is no longer held against
        // others.
        Assert.Equal((int)ErrorCode.Success, other.Create("Reed").Result);
    }

    [Fact]
    public void Who_logs_in_twice_by_one_link_holds_the_first_name_no_longer_than_others_do()
    {
        using var home = new TestHome();
        using (var first = home.Client("Anna", "mine"))
        {
            first.Login();
            using var second = home.Client("Willow", "mine");
            // The ticket was given to the second client but is used on the first one's link, which
            // thereby moves from Anna to Willow.
            first.Ask(new MSG_CG_LOGIN { AccountId = "Willow", Token = second.Ticket.Token });
            first.Wait<MSG_GC_NEED_CREATECHAR>();
            Assert.Equal("refused", Meet(home, "Anna", "another"));
            home.PassAtOnce(601);
            // The link is still open, but it now stands for Willow. That name stays held, while
            // Anna has run out like any other name without a character.
            Assert.Equal(["new", "refused"], [Meet(home, "Anna", "another"), Meet(home, "Willow", "another")]);
        }
    }

    [Fact]
    public void Who_still_sits_at_a_name_that_somebody_else_has_taken_gets_nothing_of_his()
    {
        using var home = new TestHome();
        using (var old = home.Client("Old", "mine"))
        {
            old.Login();
            old.Create("Old");
        }
        using var sits = home.Client("Anna", "mine");
        sits.Login();
        // In another window he takes an old character, and so gives the name up.
        using var chooses = home.Client("Anna", "mine");
        chooses.Login();
        // Entering with Old's character leaves the account Anna empty, though the first window is
        // still logged in to it.
        chooses.Enter(chooses.Wait<MSG_CG_CHARACTER_LIST, MSG_GC_CHARACTER_LIST>(new()).List.Single().Uid);
        using var other = home.Client("Anna", "another");
        other.Login();
        Assert.Equal((int)ErrorCode.Success, other.Create("Willow").Result);
        // The login of this window is older than the new owner. Its account is gone, so creating
        // must fail and must not add Brook to the other player's account.
        Assert.Equal((int)ErrorCode.Fail, sits.Create("Brook").Result);
        Assert.Equal(["refused", "Willow"], [Meet(home, "Anna", "mine"), Meet(home, "Anna", "another")]);
    }

    [Fact]
    public void Of_very_many_characters_as_many_can_be_chosen_as_a_frame_holds()
    {
        using var home = new TestHome();
        home.Restart(() =>
        {
            using var database = new Database(Path.Combine(home.Data, "home.db"), _ => { });
            var accounts = new Accounts(database);
            // Open finds or prepares the account for a name and secret; Keep stores it and gives
            // the id that characters need.
            var id = accounts.Keep(accounts.Open("Anna", "open sesame")!);
            // The number at the end keeps the sixty names apart.
            for (var i = 0; i < 60; i++) new Characters(database).Add(id, new(0, $"一二三四五六{i:00}", 2, 1, 99, 1001));
        });
        using var anna = home.Client("Anna");
        anna.Login();
        // Ten of the sixty are left out, so that the answer still fits into one frame.
        Assert.Equal(50, anna.Wait<MSG_CG_CHARACTER_LIST, MSG_GC_CHARACTER_LIST>(new()).List.Count);
    }

    [Fact]
    public void Beginners_push_nobody_out_of_the_choice()
    {
        using var home = new TestHome();
        home.Restart(() =>
        {
            using var database = new Database(Path.Combine(home.Data, "home.db"), _ => { });
            Accounts accounts = new(database);
            // Reed has level 12 and the others level 1. Whichever name is used, the character it
            // leads to stands first and Reed second, before the other beginners.
            foreach (var (account, name, level) in new[] { ("Reed", "Reed", 12), ("Anna", "Anna", 1), ("Anna", "Brook", 1), ("Tommy", "Willow", 1) })
                new Characters(database).Add(accounts.Keep(accounts.Open(account, "open sesame")!), new(0, name, 2, 1, level, 1001));
        });
        // Nobody bears the second name, but it led to one of them.
        foreach (var (name, all) in new[] { ("Anna", "Anna Reed Brook Willow"), ("Tommy", "Willow Reed Brook Anna") })
        {
            using var client = home.Client(name);
            client.Login();
            Assert.Equal(all, string.Join(' ', client.Wait<MSG_CG_CHARACTER_LIST, MSG_GC_CHARACTER_LIST>(new()).List.Select(static one => one.Name)));
        }
    }

    [Fact]
    public void A_name_that_was_given_up_leads_to_the_character_who_bears_it_now()
    {
        using var home = new TestHome();
        // Leaves the name Reed with an account that has no character.
        Assert.Equal("new", Meet(home, "Reed"));
        using (var client = home.Client("Willow"))
        {
            client.Login();
            foreach (var name in new[] { "Reed", "Willow" }) client.Create(name);
        }
        // The name now fits both the empty account and the character that was made under Willow,
        // and the character wins.
        Assert.Equal("Reed", Meet(home, "Reed"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void By_each_name_of_ones_own_all_characters_can_be_chosen(bool isOlder)
    {
        using var home = new TestHome();
        using (var client = home.Client("Old name"))
        {
            client.Login();
            foreach (var name in new[] { "Willow", "Reed" }) client.Create(name);
        }
        var heron = 0;
        // Heron comes twice, so that the last one played is not the last one made.
        foreach (var name in new[] { "Heron", "Brook", "Heron" })
        {
            using var client = home.InTown(name);
            // Kept for the end, where Heron is entered from a window that came by another name.
            heron = client.Uid;
            home.Cut(client);
            home.PassAtOnce(60);
        }
        // Older servers didn't keep whose an account is.
        if (isOlder)
            home.Restart(() =>
            {
                using var database = new Database(Path.Combine(home.Data, "home.db"), _ => { });
                // Without an owner the server has to find out again, from the secret alone, which
                // accounts belong to the same player.
                database.Run("UPDATE accounts SET owner = NULL");
            });
        using (var stranger = home.Client("Pine", "another secret"))
        {
            stranger.Login();
            stranger.Create("Pine");
            Assert.Equal("Pine", string.Join(' ', Choice(stranger)));
        }
        // A new name begins anew, however many there are.
        using (var newcomer = home.Client("Finch"))
        {
            // The same secret already has four characters, yet an unused name must lead to the
            // making of a new one and not to one of those.
            Assert.IsType<MSG_GC_NEED_CREATECHAR>(newcomer.Login());
            Assert.Equal((int)ErrorCode.Success, newcomer.Create("Finch").Result);
        }
        // First stands the character the name leads to. For "Willow" and "Old name" the other
        // character of the same account follows, then those of the player's other accounts.
        foreach (var (name, all) in new[] { ("Willow", "Willow Reed Heron Brook Finch"), ("Old name", "Reed Willow Heron Brook Finch"), ("Brook", "Brook Heron Finch Reed Willow") })
        {
            using var client = home.Client(name);
            // The login's answer and the list must agree on who comes first.
            Assert.Equal(all.Split(' ')[0], Assert.IsType<MSG_GC_LOGIN_RESULT>(client.Login()).Info.Name);
            Assert.Equal(all, string.Join(' ', Choice(client)));
        }
        // Two windows of one player, who both come by the same name; also a new server knows who they are.
        using var finch = home.InTown("Finch");
        using var other = home.Client("Finch");
        other.Login();
        // Heron belongs to the account of that name, but the window came by "Finch". Being the
        // same player's is enough to enter.
        Assert.Equal("Heron", other.Enter(heron).MyselfInfo.Name);
        finch.Echo();
        home.Restart();
        foreach (var window in new[] { finch, other })
        {
            using var again = home.Client("Finch");
            // Both windows came by "Finch" but play Finch and Heron. Each must be able to go on
            // after the restart, when the server no longer has them in memory.
            Assert.Equal((int)ErrorCode.Success, again.GoOn(window));
        }

        static IEnumerable<string> Choice(TestClient client) => client.Wait<MSG_CG_CHARACTER_LIST, MSG_GC_CHARACTER_LIST>(new()).List.Select(one => one.Name);
    }

    /// <summary>Whom that name leads to.</summary>
    static string Meet(TestHome home, string name, string secret = "open sesame")
    {
        // Goes no further than the login, so nothing is created or entered. Asking may still hold
        // an unused name for that secret.
        using var client = home.Client(name, secret);
        // The order matters: the second pattern fits any login result, so the refusal has to be
        // sorted out before it. What remains is the request to create a character.
        return client.Login() switch
        {
            MSG_GC_LOGIN_RESULT { Result: (int)ErrorCode.BadToken } => "refused",
            MSG_GC_LOGIN_RESULT { Info: var character } => character.Name,
            _ => "new",
        };
    }

    [Fact]
    public void A_connection_gets_one_key_however_often_it_asks()
    {
        using var home = new TestHome();
        using var anna = home.Client("Anna");
        anna.ToGate();
        // If each request brought a new key, both sides would no longer agree on the one in use.
        for (var i = 0; i < 1000; i++) anna.Ask(new MSG_CG_GET_BLOWFISHKEY());
        // What it sends on with its first key is still understood.
        anna.Ask(new MSG_CG_LOGIN { AccountId = "Anna", Token = anna.Ticket.Token });
        anna.Enter(anna.Create("Anna").Character.Uid);
        // ToGate has already taken the first key, so anything found here would be a second one.
        Assert.Empty(anna.All<MSG_GC_BLOWFISHKEY>());
    }

    [Fact]
    public void Tickets_are_few_and_soon_over()
    {
        var time = new ManualTime();
        // Tickets need just the clock; the other parts are not touched by this test.
        var roster = new Roster(new(time), null!, null!, null!);
        var (crowd, other) = (IPAddress.Parse("10.0.0.1"), IPAddress.Parse("10.0.0.2"));
        // The account at index i has the id i + 1, so id 1 below is index 0, the one guest from
        // the other address.
        var accounts = Enumerable.Range(0, 1100).Select(i => new Account("Guest" + i, [], "" + i) { Id = i + 1 }).ToList();
        var tokens = accounts.ConvertAll(account =>
        {
            time.Pass(0.1);
            return roster.AddTicket(account, account.Id == 1 ? other : crowd);
        });
        // This is more than a look: a ticket that has been checked lasts longer, which the last
        // check relies on.
        bool IsValid(int i) => roster.Check(tokens[i], accounts[i].Name) == accounts[i];
        // Whoever logs in again and again, rightly or wrongly, drives out nobody.
        for (var i = 0; i < 2000; i++) (tokens[1099], _) = (roster.AddTicket(accounts[1099], crowd), roster.AddTicket(null, crowd));
        // Index 0 stays because it came from another address, whatever the crowd does. Of the
        // crowd's tickets index 100 is gone and 101 is still there: the oldest had to go, but the
        // 2000 repeats took no further places.
        Assert.Equal([true, false, true], [IsValid(0), IsValid(100), IsValid(101)]);
        // More than ten minutes later 101 is still good, because it was checked above. 102 is
        // younger but was never used, and so has run out.
        time.Pass(601);
        // Somebody takes long to choose a name, and may lose the link then.
        Assert.Equal([true, false], [IsValid(101), IsValid(102)]);
    }

    [Fact]
    public void Another_version_is_sent_away()
    {
        using var home = new TestHome();
        using var old = home.Client("Anna", version: "1.0");
        // No token is given out with the refusal, so there is nothing to log in with.
        Assert.Equal(((int)ErrorCode.BadVersion, 0), (old.Ticket.Result, old.Ticket.Token));
    }

    [Fact]
    public void Before_the_login_nothing_counts()
    {
        using var home = new TestHome();
        using var owner = home.InTown("Anna");
        using var stranger = home.Client("Ben", "another secret");
        // At the gate but not logged in: the next four requests must have no effect, and must not
        // cost the link either.
        stranger.ToGate();
        stranger.Ask(new MSG_CG_CHARACTER_LIST { AccountId = "Anna" });
        stranger.Ask(new MSG_CG_CREATE_CHARACTER { Name = "Ben", Job = 2 });
        stranger.Ask(new MSG_CG_TO_ZONE { Uid = owner.Uid });
        stranger.Ask(new MSG_CG_DRAW_HERO { IsFree = true });
        stranger.Ask(new MSG_CG_LOGIN { AccountId = "Ben", Token = stranger.Ticket.Token });
        // Had the early request created Ben, the login would lead to him instead of asking for a
        // character.
        stranger.Wait<MSG_GC_NEED_CREATECHAR>();
        // Somebody else's character stays theirs.
        Assert.Equal((int)ErrorCode.CharNotExist, stranger.Wait<MSG_CG_TO_ZONE, MSG_GC_TO_ZONE>(new() { Uid = owner.Uid }).Result);
        // The account named in the request doesn't count. The list is that of the account logged
        // in, which has no characters yet.
        Assert.Empty(stranger.Wait<MSG_CG_CHARACTER_LIST, MSG_GC_CHARACTER_LIST>(new() { AccountId = "Anna" }).List);
    }

    [Fact]
    public void Names_are_checked()
    {
        using var home = new TestHome();
        using var first = home.InTown("Anna");
        using var client = home.Client("Ben", "another secret");
        client.ToGate();
        client.Ask(new MSG_CG_LOGIN { AccountId = "Ben", Token = client.Ticket.Token });
        (string Name, int Job, int Sex, ErrorCode Result)[] cases =
        [
            ("a", 2, 1, ErrorCode.NameLength), ("", 2, 1, ErrorCode.NameLength), ("一二三四五六七八", 2, 1, ErrorCode.NameLength),
            ("a b", 2, 1, ErrorCode.SpecWord), ("x'; DROP", 2, 1, ErrorCode.SpecWord), ("ANNA", 2, 1, ErrorCode.NameExisted), ("\u212Aate", 2, 1, ErrorCode.SpecWord),
            ("Ben", 77, 1, ErrorCode.JobNotPermission), ("Ben", 2, 2, ErrorCode.JobNotPermission),
            ("沈磐", 2, 1, ErrorCode.Success), ("b2", 1, 2, ErrorCode.Success), ("b3", 1, 1, ErrorCode.Success), ("b4", 5, 1, ErrorCode.Success), ("b5", 5, 1, ErrorCode.MaxCount),
        ];
        // The cases run in order on one account: four successes fill it, so the fifth good name
        // gets MaxCount. The Kelvin sign in one name turns into a plain k in lower case and would
        // pass for a letter. The name is compared along with the result so that a failure says
        // which case it was.
        foreach (var (name, job, sex, result) in cases) Assert.Equal((name, result), (name, (ErrorCode)client.Create(name, job, sex).Result));
        var all = client.Wait<MSG_CG_CHARACTER_LIST, MSG_GC_CHARACTER_LIST>(new()).List;
        // The newest comes first. Job and sex together decide the hero: job 1 gives 1005 or 1002,
        // depending on the sex.
        Assert.Equal([("b4", 1003), ("b3", 1005), ("b2", 1002), ("沈磐", 1001)], all.Select(one => (one.Name, one.HeroId)));
    }

    [Fact]
    public void Forbidden_words_are_no_names()
    {
        var folder = Directory.CreateTempSubdirectory("words").FullName;
        Directory.CreateDirectory(Path.Combine(folder, "XML", "Client"));
        // Both kinds of line ends and an empty line. An empty word would be found in any name, and
        // "better" below would then be refused.
        File.WriteAllText(Path.Combine(folder, "XML", "Client", "WordCheck.txt"), "Bad\r\n\nworse\r\n");
        var names = new Names(folder);
        Assert.Equal((ErrorCode.BadWord, ErrorCode.BadWord, ErrorCode.Success), (names.Check("xBADx"), names.Check("worse"), names.Check("better")));
        Directory.Delete(folder, true);
    }

    [Fact]
    public void What_was_answered_survives_a_killed_server()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        // By default 1003, 1004 and 1001 stand in the team. This request takes 1003 out, which is
        // why two are left at the end.
        Assert.Equal(1, anna.Wait<MSG_CG_EQUIP_HERO, MSG_ZGC_EQUIP_HERO_RESULT>(new() { HeroId = 1003 }).Result);
        anna.Ask(new MSG_CG_SAVE_GUIDE_ID { GuideId = 7 });
        anna.Ask(new MSG_CG_SAVE_MAIN_LINE_ID { MainLineId = 8 });
        anna.All<MSG_GC_TIME_SYNC>();
        // The files as a killed process leaves them.
        var copy = Directory.CreateTempSubdirectory("killed").FullName;
        // The first server still runs and hasn't closed its database, so the copy includes
        // whatever lies beside the main file at this moment.
        foreach (var file in Directory.GetFiles(home.Data)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        using var after = new TestHome(copy);
        using var again = after.Client("Anna");
        again.ToGate();
        var info = again.Wait<MSG_CG_LOGIN, MSG_GC_LOGIN_RESULT>(new() { AccountId = "Anna", Token = again.Ticket.Token }).Info;
        var myself = again.Enter(info.Uid).MyselfInfo;
        Assert.Equal((anna.Uid, 7, 8), (info.Uid, myself.GuidedId, myself.MainLineId));
        Assert.Equal([1001, 1004], again.Wait<MSG_ZGC_INIT_HERO_POS>().HeroPos.Select(hero => hero.HeroId).Order());
    }

    [Fact]
    public void A_damaged_database_is_set_aside()
    {
        var data = Directory.CreateTempSubdirectory("damaged").FullName;
        File.WriteAllText(Path.Combine(data, "home.db"), "no database at all, but somebody's characters");
        using var home = new TestHome(data);
        // One line in the log tells where the unreadable file went, so that its content can still
        // be found.
        Assert.Contains("home.db.unread1", Assert.Single(home.Log));
        Assert.StartsWith("no database", File.ReadAllText(Path.Combine(data, "home.db.unread1")));
        // The server must have begun a new database, or nobody could come into town.
        using var anna = home.InTown("Anna");
    }

    [Fact]
    public void A_database_of_an_older_server_is_taken_over()
    {
        using var home = new TestHome();
        using var anna = home.InTown("Anna");
        home.Restart(() =>
        {
            // Without pooling the file is really closed on leaving, and doesn't stay open under
            // the server that starts next.
            using var connection = new SqliteConnection($"Data Source={Path.Combine(home.Data, "home.db")};Pooling=False");
            connection.Open();
            // Runs any statement and gives the first column of its rows. The rows are read to the
            // end before returning, so no reader is open while the loops below change the tables.
            List<string> Ask(string sql)
            {
                using var command = connection.CreateCommand();
                command.CommandText = sql;
                using var reader = command.ExecuteReader();
                List<string> names = [];
                while (reader.Read()) names.Add(reader.GetString(0));
                return names;
            }
            // What the first server had, and how many columns of each.
            Dictionary<string, int> first = new() { ["accounts"] = 3, ["characters"] = 15, ["heroes"] = 6, ["goods"] = 4, ["files"] = 5 };
            // Indexes go first, as SQLite doesn't drop a column that an index uses. Those without
            // sql belong to a constraint and can't be dropped.
            foreach (var index in Ask("SELECT name FROM sqlite_master WHERE type = 'index' AND sql NOT NULL AND name NOT IN ('characters_of', 'files_of')")) Ask($"DROP INDEX {index}");
            foreach (var table in Ask("SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%'"))
                if (!first.TryGetValue(table, out var columns)) Ask($"DROP TABLE {table}");
                else
                    foreach (var column in Ask($"SELECT name FROM pragma_table_info('{table}') WHERE cid >= {columns}")) Ask($"ALTER TABLE {table} DROP COLUMN {column}");
            // Says that the file has the first layout, so that the server brings it up to date on
            // opening.
            Ask("PRAGMA user_version=1");
        });
        using var again = home.InTown("Anna");
        // The character is still the same one, and the task list, which the old layout may not
        // have held, has its first task.
        Assert.Equal((anna.Uid, 1), (again.Uid, again.World.TaskList.Single().Id));
        Assert.Empty(home.Log);
    }

    [Fact]
    public void What_opens_a_session_is_only_for_the_server_itself()
    {
        // Windows has no such file modes, and asking for them would throw there.
        if (OperatingSystem.IsWindows()) return;
        using var home = new TestHome();
        foreach (var name in (string[])["home.db", "home.db-wal", "gate-key.pem", "picture-token"])
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(home.Data, name)));
    }

    [Fact]
    public void Damaged_keys_are_made_anew()
    {
        var data = Directory.CreateTempSubdirectory("damaged").FullName;
        File.WriteAllText(Path.Combine(data, "gate-key.pem"), "-----BEGIN PRIV");
        File.WriteAllText(Path.Combine(data, "picture-token"), "1f");
        using var home = new TestHome(data);
        using var anna = home.InTown("Anna");
        // The stored token was too short to be kept, so a new one of 32 characters must have taken
        // its place.
        Assert.Equal(32, anna.Row("SpaceConfig").GetString("token").Length);
        var key = home.Get("PublicKey");
        home.Restart();
        // Made anew once, not at each start: the key that replaced the damaged one has to last.
        Assert.Equal(key, home.Get("PublicKey"));
    }

    [Fact]
    public void What_a_newer_game_has_kept_stays_as_it_is()
    {
        var folder = Directory.CreateTempSubdirectory("newer").FullName;
        var file = Path.Combine(folder, "home.db");
        using (var newer = new Database(file, _ => { })) newer.Run("PRAGMA user_version=1000");
        // Read after the first database is closed, so that these bytes are its final state.
        var kept = File.ReadAllBytes(file);
        Assert.Contains("newer version", Assert.Throws<IOException>(() => new Database(file, _ => { })).Message);
        // Being too new is not the same as being damaged: the file is neither set aside nor joined
        // by others.
        Assert.Equal([file], Directory.GetFiles(folder));
        Assert.Equal(kept, File.ReadAllBytes(file));
        Directory.Delete(folder, true);
    }

    [Fact]
    public void A_full_disk_is_no_success()
    {
        var file = Path.GetTempFileName();
        var log = new List<string>();
        using (var database = new Database(file, log.Add))
        {
            var keepers = new Keepers(database, new(TestHome.Content), "");
            var character = keepers.Characters.Add(keepers.Accounts.Keep(keepers.Accounts.Open("Anna", "secret")!), new(0, "Anna", 1, 1, 1, 1001));
            // Stands in for a full disk: the database may not grow beyond the pages it has now.
            database.Run($"PRAGMA max_page_count={database.Number("PRAGMA page_count")}");
            Assert.False(database.Change(() =>
            {
                // A few rows would still fit into pages that are partly empty, so it takes
                // thousands to run out of room.
                for (var i = 1; i < 10_000; i++) keepers.Goods.Give(character.Uid, [new(RewardType.NormalItem, i, 1)]);
            }));
            // The first gifts did fit, but the change is one whole, so they must be gone as well.
            Assert.Empty(keepers.Goods.Of(character.Uid));
            // The failed change must leave the database usable: a single gift finds room and is
            // kept.
            keepers.Goods.Give(character.Uid, [new(RewardType.NormalItem, 5, 1)]);
            Assert.Single(keepers.Goods.Of(character.Uid));
            Assert.Single(log);
        }
        File.Delete(file);
    }
}
