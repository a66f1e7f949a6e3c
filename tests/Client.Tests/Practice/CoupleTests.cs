using com.game.consts;
using com.game.vo;
using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Rules;
using Proto;

namespace Lanternvale.Tests.Practice;

/// <summary>Two players who are a couple, and set out together for where only the two of them go.</summary>
public sealed class CoupleTests : IDisposable
{
    /// <summary>Bound diamonds, for the first place only.</summary>
    private static readonly (uint, uint) FirstPrize = (900002, 100);

    private readonly Caller _ada = new(), _bea;

    public CoupleTests()
    {
        _bea = new(_ada.World, "Bea");
        _ada.Hero.Couple(_bea.Hero, LoveState.Love);
        foreach (var one in Both)
        {
            one.Hero.SetLevel(100);
            one.Go();
        }
    }

    private Caller[] Both => [_ada, _bea];

    public void Dispose()
    {
        _bea.Dispose();
        _ada.Dispose();
    }

    [Fact]
    public void They_fight_in_one_ring()
    {
        foreach (var one in Both) one.Ask(Module_77.write_77_32());
        foreach (var one in Both) one.Go(LoveDungeonRules.Map);
        SeeThemSideBySide();
    }

    [Fact]
    public void Who_comes_after_midnight_begins_the_new_day_in_a_ring_of_its_own()
    {
        var clock = _ada.World.Clock;
        _ada.World.Advance(TimeSpan.FromSeconds(clock.Until(clock.Midnight + WorldClock.Day) - 60));
        _ada.Ask(Module_77.write_77_32());
        _ada.Go(LoveDungeonRules.Map);
        _ada.World.Advance(TimeSpan.FromSeconds(70));
        _bea.Ask(Module_77.write_77_32());
        _bea.Go(LoveDungeonRules.Map);
        Assert.NotSame(_ada.Hero.Place, _bea.Hero.Place);
    }

    [Fact]
    public void They_come_home_to_one_cottage()
    {
        foreach (var one in Both) one.Ask(Module_4.write_4_1(LoveHomeRules.Home, 0, 0, 0));
        foreach (var one in Both) one.Go();
        SeeThemSideBySide();
    }

    [Fact]
    public void Both_are_paid_for_their_place_in_the_ring()
    {
        foreach (var run in Both.Select(static one => one.Hero.Record<LoveDungeonRules.Run>()))
        {
            run.Ends = _ada.World.Clock.Now;
            run.Score = 1000;
        }
        _ada.World.Advance(TimeSpan.FromDays(1));
        Assert.All(Both, static one => Assert.Contains(
            one.Hero.Record<Mailbox>().Letters.SelectMany(static letter => letter.Goods), static prize => (prize.id, prize.count) == FirstPrize));
    }

    [Theory]
    [InlineData(LoveHomeRules.Home, 100)]
    [InlineData(11111u, 10)] // it opens at a higher level
    public void Who_follows_the_other_is_let_go_where_nobody_can_follow(uint map, int level)
    {
        _bea.Hero.SetLevel(level);
        Team.Found(_ada.Hero, 0).Add(_bea.Hero);
        _bea.Ask(Module_50.write_50_26());
        Assert.Equal(1, _bea.Heard<TeamFollowStateMsg_50_23>().state);
        _ada.Go(map);
        _ada.World.Advance(TimeSpan.FromSeconds(2));
        _bea.Listen();
        Assert.Equal(0, _bea.Heard<TeamFollowStateMsg_50_23>().state);
    }

    [Fact]
    public void Words_that_come_with_flowers_are_whispered()
    {
        _ada.Hero.Give(Verbs.Diamonds(1000));
        _ada.Ask(Module_52.write_52_3(_bea.Hero.Id, false, FlowerRules.Rose, 1, "Like you"));
        Assert.Equal("Like you", _ada.Heard<ChatPrivateChatMsg_10_2>().content); // for the giver's own talk
        _bea.Listen();
        Assert.Equal("Like you", _bea.Heard<ChatContentPushMsg_10_3>().content);
    }

    [Fact]
    public void Who_is_renamed_is_known_by_the_new_name()
    {
        Team.Found(_ada.Hero, 0).Add(_bea.Hero);
        _bea.Hero.Give(Verbs.Item(RenameRules.NameCard));
        _bea.Ask(Module_3.write_3_7("Wren"));
        _ada.Listen();
        Assert.Equal("Wren", _ada.Heard<RelationUpdateFriendMsg_7_21>().friend.name);
        Assert.Equal("Wren", _ada.Heard<MarryOnlineStatusMsg_61_21>().loveName);
        Assert.Equal("Wren", _ada.Heard<TeamMemberUpdateMsg_50_18>().value);
    }

    [Fact]
    public void Friends_hear_how_strong_somebody_has_become()
    {
        _bea.Hero.SetLevel(120);
        _ada.World.Advance(TimeSpan.FromSeconds(90));
        _ada.Listen();
        Assert.Equal(_bea.Hero.Power, _ada.Heard<RelationUpdateFriendMsg_7_21>().friend.fightpoint);
    }

    [Fact]
    public void Who_has_earned_the_call_for_the_lover_keeps_it_with_another()
    {
        _ada.Hero.Record<LoveRules.Heart>().Rungs = [2];
        _ada.Ask(Module_77.write_77_14());
        Assert.Equal(0u, _ada.Heard<LoveCallMsg_77_14>().code);
    }

    [Fact]
    public void Who_would_come_when_the_caller_has_gone_into_a_dungeon_is_told()
    {
        _ada.Hero.Record<LoveRules.Heart>().Rungs = [2];
        _ada.Ask(Module_77.write_77_14());
        _ada.Go(LoveHomeRules.Home);
        _bea.Ask(Module_77.write_77_15(1));
        Assert.Equal(LoveRules.Unasked.Code, _bea.Heard<LoveAnswerCallMsg_77_15>().code);
    }

    private void SeeThemSideBySide()
    {
        Assert.Same(_ada.Hero.Place, _bea.Hero.Place);
        Assert.NotEqual((_ada.Hero.X, _ada.Hero.Y), (_bea.Hero.X, _bea.Hero.Y));
    }
}
