/*
 * Plays the digging game frame by frame, with and without jumps, for twelve seeds at two frame
 * rates. Run builds the scene, starts the game through an event and steps until the runner is at
 * the chest, has no hit points left or has used up a minute. FrameLoop is shared by the process,
 * so it is reset before each run and after each case.
 */
using System;
using System.Collections.Generic;
using CustomEventSystem;
using Gallery.Stages;
using Helpers;
using Message.Gate.Protocol.GateC;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;

namespace Gallery.Tests;

public sealed class DiggingTests : IDisposable
{
    public void Dispose() => FrameLoop.Reset();

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    public void On_every_strip_who_jumps_in_time_arrives_unhurt_and_who_never_jumps_falls(int pictures)
    {
        HashSet<string> strips = [];
        for (var seed = 0; seed < 12; seed++)
            foreach (var jumps in (bool[])[true, false])
            {
                // Seeds 3, 7 and 11 play the hard version, where an unhurt runner has 2 hit points
                // instead of 3.
                var (strip, left, isThere) = Run(seed, seed % 4 == 3, jumps, pictures);
                strips.Add(strip);
                Assert.True(jumps ? isThere && left == (seed % 4 == 3 ? 2 : 3) : left == 0, $"seed {seed}, {strip}: {left} left, {(isThere ? "at the chest" : "on the way")}");
            }
        // Twelve seeds have to bring up four different strips, or the claim about every strip
        // would rest on fewer.
        Assert.Equal(4, strips.Count);
    }

    static (string Strip, int Left, bool IsThere) Run(int seed, bool isHard, bool jumps, int pictures)
    {
        App.ContentFolder = Repository.Content;
        FrameLoop.Reset();
        Setup.Prepare();
        // The seed has to be set before the game is copied, as the strip is settled by the time
        // its name is read.
        Chance.Seed(seed);
        CFG.assetBundleMode = false;
        _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        ResManager.Inst.InitResData();
        ShovelGameManager.Inst().SetShovelGameRewards(new MSG_ZGC_SHOVEL_GAME_START { RewardIdList = { 1, 2, 3, 4, 1, 3 }, PassRewardId = 2 });
        PLAYER.IsHighShovel = isHard;
        var canvas = SceneObject.Create<RectTransform>("Canvas");
        canvas.Add<Canvas>();
        var game = Objects.Copy(Resources.Load<SceneObject>("UI/Widget/ShovelGame/Game")!, canvas.Transform);
        var (strip, runner) = (game.Transform.Child(0).Name, game.GetInChildren<SGPlayerController>()!);
        Digger digger = new(game);
        var isThere = false;
        // Listening starts before the game does, so the arrival cannot be missed.
        EventManager.AddListener(EventConst.SHOVELGAME_OPENBOX, _ => isThere = true);
        EventManager.Dispatch(EventConst.SHOVELGAME_BEGIN, false);
        // 60 * pictures frames of 1 / pictures seconds make 60 seconds at either rate: 1800 frames
        // at 30, 3600 at 60.
        for (var frame = 0; frame < 60 * pictures && !isThere && runner.GetCurHp() > 0; frame++)
        {
            if (jumps) digger.Look();
            FrameLoop.Step(1f / pictures);
        }
        return (strip, runner.GetCurHp(), isThere);
    }
}
