/*
 * Paints the picture sheets and the digging game's backdrops into a content folder, which is the
 * first argument or else "content". It ends with 2 if that folder is missing and with 0 when the
 * work is done.
 */
using System.IO;
using Skin.Digging;
using Skin.Sheets;
using Skin.Signs;

// Paints the interface's pictures anew: dotnet run --project tools/Skin
var content = args.Length > 0 ? args[0] : "content";
// Checked before painting, since Backdrop.Write creates missing folders by itself.
if (!Directory.Exists(content))
{
    Console.Error.WriteLine($"There is no folder {content}. Start this in the project's own folder.");
    return 2;
}
Sheet.Write(content, "UI/Skin", [.. Frames.All, .. BattleParts.All]);
Sheet.Write(content, "UI/Draw", DrawParts.All);
Sheet.Write(content, "UI/Guide", [.. Hands.All]);
Sheet.Write(content, "UI/Items", [.. AllSigns.Items]);
Sheet.Write(content, "UI/Rings", [.. Rings.All]);
Sheet.Write(content, "UI/CurrencyAtlas", [.. AllSigns.Currencies]);
Sheet.Write(content, "UI/Skills", [.. AllSigns.Skills]);
Sheet.Write(content, "UI/Buffs", [.. AllSigns.Buffs]);
Sheet.Write(content, "UIAtlas/battle_field", [.. FieldSigns.All]);
Sheet.Write(content, "UIAtlas/task", [.. TownSigns.Task]);
Sheet.Write(content, "UIAtlas/common", [.. TownSigns.Common]);
Sheet.Write(content, "UIAtlas/camp", [.. TownSigns.Camp]);
Sheet.Write(content, "UIAtlas/shovel", [.. Things.All]);
// These also read Scene/Common/Ridges.png from the same folder, so it must be there beforehand.
foreach (var backdrop in Backdrop.All) backdrop.Write(content);
Sheet.Write(content, "UIAtlas/emoji", [.. Moods.Emoji]);
Sheet.Write(content, "UIAtlas/emoticon", [.. Moods.Emoticon]);
return 0;
