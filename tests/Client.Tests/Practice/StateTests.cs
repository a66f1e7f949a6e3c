using System.Reflection;
using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Rules;
using Lanternvale.ProtocolMirror;
using Proto;
using static Lanternvale.PracticeServer.Verbs;
using World = Lanternvale.PracticeServer.World;

namespace Lanternvale.Tests.Practice;

/// <summary>How a client is kept up to date about how things stand.</summary>
public sealed class StateTests : IDisposable
{
    private const string Tree = "122_2", Gate = "88_1";
    private readonly Caller _ada = new();

    private TreeRules.Tree Planted => _ada.Hero.Record<TreeRules.Tree>();

    public void Dispose() => _ada.Dispose();

    [Fact]
    public void What_was_asked_for_once_is_told_again_when_it_differs_and_only_then()
    {
        Planted.Exp = 10;
        Assert.DoesNotContain(Tree, Pass(1));
        Assert.Contains(Tree, _ada.Ask(Module_122.write_122_2()));
        Assert.DoesNotContain(Tree, Pass(1));

        Planted.Exp = 20;
        Assert.Single(Pass(1), Tree);
        Planted.NextFree = _ada.World.Clock.Now + 100;
        Assert.Single(Pass(1), Tree);
        Assert.DoesNotContain(Tree, Pass(50)); // the countdown merely goes on
    }

    [Fact]
    public void A_new_week_and_the_hours_of_an_event_are_told()
    {
        Planted.Exp = 10;
        _ada.Ask(Module_122.write_122_2());

        Assert.Contains(Tree, Pass(7 * 24 * 3600));
        Assert.Equal(0u, _ada.Heard<GodtreeInfoMsg_122_2>().list[0].exp);
        Assert.Contains(Gate, Pass(RedTowerRules.Hours.In(_ada.World).Opens - _ada.World.Clock.Now + 1));
    }

    [Fact]
    public void A_day_that_begins_while_the_link_is_lost_is_told_at_the_return()
    {
        var (world, clock) = (_ada.World, _ada.World.Clock);
        _ada.Ask(Module_29.write_29_43());
        Pass(clock.Midnight + WorldClock.Day - clock.Now - 5);
        _ada.Hero.Session!.Drop();
        world.Advance(TimeSpan.FromSeconds(10));

        using var back = new Caller(world);
        Assert.Same(_ada.Hero, back.Hero);
        Assert.NotEmpty(back.Heard<GiftLoginActivityMsg_29_43>().info);
    }

    [Fact]
    public void A_new_season_fills_the_treasure_bag_anew_and_keeps_the_draws()
    {
        var bag = _ada.Hero.Record<TreasureBagRules.Bag>();
        bag.Left = 7;
        bag.Draws = 100;
        bag.Emptied = 3;
        bag.Claimed = [10];
        _ada.Ask(Module_120.write_120_1());

        Assert.Contains("120_1", Pass(14 * 24 * 3600));
        var told = _ada.Heard<TreasureBagInfoMsg_120_1>();
        Assert.Equal((7u, 0u, 3u), (told.remainDrawTimes, told.drawTimes, told.resetTimes));
        Assert.True(told.expire > _ada.World.Clock.Now);
    }

    [Fact]
    public void A_reply_is_not_followed_by_the_state_that_it_tells()
    {
        _ada.Hero.SetLevel(200);
        _ada.Ask(Module_122.write_122_2());

        Assert.Contains("122_3", _ada.Ask(Module_122.write_122_3(1, 1)));
        Assert.DoesNotContain(Tree, Pass(1));
    }

    [Fact]
    public void A_picture_that_is_taken_away_goes_from_what_was_posted_too()
    {
        _ada.Hero.Record<PortraitRules.Photo>().Tag = "A";
        var moment = Postings.By(_ada.Hero, 1, "Look!");
        Postings.In(_ada.Hero).Add(moment);
        _ada.Ask(Module_11.write_11_4(""));
        Assert.Equal("", moment.customIcon);
    }

    [Fact]
    public void A_pet_grows_with_its_master()
    {
        Treasures.Give(_ada.Hero, TreasureRules.Kettleby);
        _ada.Go();
        _ada.Ask(Module_38.write_38_9(TreasureRules.Kettleby, 1));
        var blow = Blow();
        _ada.Hero.SetLevel(100);
        _ada.Ask(Module_4.write_4_1(10001, 0, 0, 0));
        Assert.True(Blow() > blow);

        uint Blow() => _ada.Heard<TrumpActiveMsg_38_9>().trumpList[0].attr.attPMax;
    }

    [Fact]
    public void A_purse_is_told_before_the_reply_that_has_changed_it()
    {
        _ada.Hero.Give(Diamonds(10));
        Assert.Equal(["91_2", "91_1"], _ada.Ask(Module_91.write_91_1(1, 10)).Where(static name => name is "91_1" or "91_2"));
    }

    /// <summary>A state that follows the clock, draws lots or changes what it describes would be told over and over.</summary>
    [Fact]
    public void While_nothing_happens_nothing_is_told()
    {
        using var world = new World(forVeterans: true);
        using var bo = new Caller(world, "Bo");
        var states = typeof(StateAttribute).Assembly.GetTypes().SelectMany(static type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
            .Where(static method => method.IsDefined(typeof(StateAttribute))).Select(static method => string.Join('_', method.ReturnType.Name.Split('_')[^2..])).ToList();
        foreach (var state in states.Where(static state => typeof(RequestReader).Assembly.GetType($"{typeof(RequestReader).Namespace}.Request_{state}") != null))
            Assert.Contains(state, bo.Ask(proto_util.newRequest(byte.Parse(state.Split('_')[0]), byte.Parse(state.Split('_')[1]))));
        world.Advance(TimeSpan.FromSeconds(30));
        bo.Listen();

        var told = Enumerable.Range(0, 20).SelectMany(_ =>
        {
            world.Advance(TimeSpan.FromSeconds(1));
            return bo.Listen();
        });
        Assert.Empty(told.Intersect(states));
    }

    private string[] Pass(double seconds)
    {
        _ada.World.Advance(TimeSpan.FromSeconds(seconds));
        return _ada.Listen();
    }
}
