/*
 * Checks how a clicked NPC answers the hero: the click is kept until he is near, then opens the
 * dialogue, and the NPC faces him while he stays. Both tests build a Field, enter a hero and an
 * NPC at x 15, and let time pass with Field.Step.
 */
using com.game.data;
using com.game.module.Npc;
using com.game.Public.core;
using com.game.vo;
using com.world.bases;
using com.world.bases.consts;
using Lanternvale.Engine;

namespace Lanternvale.Tests.Scene;

public class TapTests
{
    private static readonly SysNpcVo Row = new() { unikey = 5, npcId = 5, towards = 90, model_ratio = 100 };

    [Fact]
    public void Whom_the_player_reaches_speaks_once_no_panel_is_open()
    {
        using var field = new Field(rows: Row);
        var hero = field.EnterHero();
        var npc = EnterNpc(field);
        ClickEventHandler.SaveClicker(npc);
        Field.Step(0.1f);
        Assert.Same(npc, ClickEventHandler.GetClicker()); // too far away

        // CurrentNpcId sits on a singleton, so it is zeroed first; an id left by an earlier talk
        // would blur the result.
        NpcDialogModel.Instance.CurrentNpcId = 0;
        ViewManager.hasOpen = true;
        hero.Transform.Position = new(14.2f, 0, 10);
        Field.Step(0.3f);
        Assert.Equal(0u, NpcDialogModel.Instance.CurrentNpcId);
        ViewManager.hasOpen = false;
        // The talk does not start the moment the panel closes: after 0.05 s there is none yet, by
        // 0.25 s there is.
        Field.Step(0.05f);
        Assert.Equal(0u, NpcDialogModel.Instance.CurrentNpcId);
        Field.Step(0.2f);
        Assert.Equal(5u, NpcDialogModel.Instance.CurrentNpcId);
        Assert.Null(ClickEventHandler.GetClicker());
    }

    [Fact]
    public void People_turn_to_whom_they_talk_and_back_when_it_has_gone()
    {
        using var field = new Field(rows: Row);
        var hero = field.EnterHero(14.2f);
        var npc = EnterNpc(field);
        ClickEventHandler.Call(npc);
        Field.Step(1);
        // At x 14.2 the hero stands on the NPC's -X side, which is yaw 270; 90 is the row's own
        // towards.
        Assert.Equal(270, npc.Controller!.Transform.Euler.Y, 1);
        hero.Transform.Position = new(10, 0, 10);
        Field.Step(2);
        Assert.Equal(90, npc.Controller.Transform.Euler.Y, 1);
    }

    private static NpcDisplay EnterNpc(Field field) =>
        (NpcDisplay)field.Enter<ActionControler>(new NpcDisplay(), new NpcVo { Id = 5, Type = DisplayType.NPC, ModelID = "200001" }, 15, 10).Me!;
}
