/*
 * Checks what the own player (Stage.Me) and other players report when their values change, and how
 * partners, treasures and titles follow a player. The stage writes reports down as notes: "me"
 * with a code comes from the own player, while entries such as "record 1" or "stop" need a body
 * made by Show. Take returns the notes since the last call, so each assertion covers only the
 * steps just before it.
 */
using com.game.consts;
using com.game.data;
using com.game.module.Mall;
using com.game.module.marry;
using com.game.module.Siege;
using com.game.Public.core;
using com.game.vo;
using com.world.bases;
using Lanternvale.Engine;
using PCustomDataType;

namespace Lanternvale.Tests.Model;

public sealed class PlayerTests : IDisposable
{
    /// <summary>
    /// The cost rows act as steps at 1, 100 and 500. Title 30005 has no row on purpose of the lists
    /// below, which show it by its number alone.
    /// </summary>
    private readonly Stage _stage = new(
        new SysRedCostVo { unikey = 1, id = 1 }, new SysRedCostVo { unikey = 100, id = 100 }, new SysRedCostVo { unikey = 500, id = 500 },
        new SysTitleVo { unikey = 8, type = 6 }, new SysTitleVo { unikey = 9, type = 1 });

    private static MeVo Me => Stage.Me;

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// Code 3 is sent at 900 of 1000 and below, but not at 901. Staying at 1000 reports nothing,
    /// while 1001 counts as a change although it is above the maximum.
    /// </summary>
    [Theory]
    [InlineData(899ul, "me 3, record 1, me 2, me 1")]
    [InlineData(900ul, "me 3, record 1, me 2, me 1")]
    [InlineData(901ul, "record 1, me 2, me 1")]
    [InlineData(1000ul, "")]
    [InlineData(1001ul, "record 1, me 2, me 1")]
    public void The_interface_hears_of_the_own_health(ulong health, string notes)
    {
        Me.setAttrByDict(new() { [PropertyConst.hp] = 1000, [PropertyConst.hp_cur] = 1000 });
        _stage.Show(Me);
        Me.CurHp = health;
        Assert.Equal(notes, _stage.Take());
    }

    [Fact]
    public void Nobody_but_the_scene_hears_of_others()
    {
        var other = new PlayerVo { Id = 2 };
        _stage.Show(other);
        // Of these four changes only health and vip reach the scene.
        other.CurHp = 5;
        other.loveState = LoveState.Married;
        other.vip = 3;
        other.medalID = 0;
        Assert.Equal("record 1, vip 3", _stage.Take());
        Assert.False(other.IsMarry);

        BaseRoleVo asRole = Me;
        // Called through the base type, DataUpdate does not reach the listeners of the own player;
        // only the call on MeVo does, hence "me 8" without "me 7".
        asRole.DataUpdate(7);
        Me.DataUpdate(8);
        Me.loveState = LoveState.Married;
        // Repeating the same state sends no second code 11.
        Me.loveState = LoveState.Married;
        Assert.Equal("me 8, me 11", _stage.Take());
    }

    [Fact]
    public void Own_mana_bottle_and_rank()
    {
        Me.Mp = 100;
        // Mana is cut to the maximum of 100, so the following 100 is no change and code 1 appears
        // once.
        Me.CurMp = 120;
        Me.CurMp = 100;
        Me.MpBottle = 5;
        Me.MpBottle = 5;
        Assert.Equal((100u, "me 1, me 15"), (Me.CurMp, _stage.Take()));

        MallMode.Instance.IsOpenVIP = true;
        // Rank 0 leaves the open VIP flag alone; rank 2 clears it and reports code 101.
        Me.vip = 0;
        Assert.True(MallMode.Instance.IsOpenVIP);
        Me.vip = 2;
        Assert.Equal((false, "me 101"), (MallMode.Instance.IsOpenVIP, _stage.Take()));

        Me.diamond = 7;
        Me.bindingDiamond = 30;
        Me.arenaCoin = 9;
        // The type that spends bound diamonds first counts both purses: 7 + 30 = 37.
        Assert.Equal((37ul, 0ul), (Me.GetMoneyByType(StoreShopConst.MoneyType.Diam_Bind_First), Me.GetMoneyByType(StoreShopConst.MoneyType.ARENA)));
    }

    [Fact]
    public void Listeners_may_come_and_go_while_they_are_called()
    {
        var calls = "";
        void Late(object sender, int code) => calls += "late ";
        void First(object sender, int code)
        {
            calls += "first ";
            // Changing the list during a call must neither break the round nor extend it: Second
            // was added twice yet runs once, and Late, added midway, is not called.
            Me.DataUpdated -= Second;
            Me.DataUpdated += Late;
        }
        void Second(object sender, int code) => calls += "second ";
        Me.DataUpdated += First;
        Me.DataUpdated += Second;
        Me.DataUpdated += Second;
        Me.DataUpdate(1);
        Assert.Equal("first second ", calls);

        var before = Me;
        // Me reads the current instance each time. The new one has no listeners, so the update
        // leaves the text as it was.
        MeVo.ClearInstance();
        Me.DataUpdate(1);
        Assert.Equal(("first second ", 1u, 2), (calls, Me.qqZoneId, Me.groupTrumpList.Count));
        Assert.NotSame(before, Me);
    }

    /// <summary>
    /// The row is the highest step not above the evil value: 99 still gets step 1, 500 reaches its
    /// own step, and 0 has none.
    /// </summary>
    [Theory]
    [InlineData(0, null)]
    [InlineData(99, 1u)]
    [InlineData(500, 500u)]
    public void Evil_reddens_a_name(ushort evil, uint? step) => Assert.Equal(step, new PlayerVo { Evil = evil }.RedCostVo?.id);

    [Fact]
    public void Leaving_the_leader_means_standing_still()
    {
        // The order to stop goes to the body, so the player has to be shown before leaving the
        // leader.
        _stage.Show(Me);
        Me.TeamFollowState = true;
        Assert.True(Me.CheckTeamFollowState(false));
        Me.TeamFollowState = false;
        Assert.Equal("stop", _stage.Take());
    }

    [Fact]
    public void Partners_ride_along_where_there_are_mounts()
    {
        MapParser.Instance.MapVo = new() { can_ride = true };
        // Setting FollowLove creates the partner as a player of its own in PlayerMgr, linked back
        // through loveId; setting null takes it out again.
        var player = new PlayerVo { Id = 2, FollowLove = new() { id = 3, name = "Ivo", guard = 4 } };
        var partner = PlayerMgr.Instance.getPlayer(3)!;
        Assert.Equal(("Ivo", 2ul, 4, true), (partner.Name, partner.loveId, partner.guardVO!.guardID, partner.IsFollowLove));
        player.FollowLove = null;
        Assert.Null(PlayerMgr.Instance.getPlayer(3));

        player.FollowLove = new() { id = 3 };
        // The own player cannot become a partner copy: FollowLove ends up null, and player 3 stays
        // registered.
        player.FollowLove = new() { id = Me.Id };
        Assert.Null(player.FollowLove);
        Assert.NotNull(PlayerMgr.Instance.getPlayer(3));
    }

    [Fact]
    public void Treasures_know_their_master()
    {
        var player = new PlayerVo { Id = 2, ActiveTrump = new() };
        var treasure = player.ActiveTrump;
        // Adding the same treasure twice or adding null leaves one entry, and adding sets its
        // MasterVo.
        player.AddLingBaoVO(treasure);
        player.AddLingBaoVO(treasure);
        player.AddLingBaoVO(null);
        Assert.Same(player, Assert.Single(player.lingBaoList).MasterVo);
        var mover = _stage.Show(player);
        Assert.Same(mover.Me, treasure.MasterDisplay);
        // ClearController only cuts the treasure's link to the body. The active treasure itself
        // goes when Controller is set to null.
        player.ClearController();
        Assert.Null(treasure.MasterDisplay);
        player.Controller = null;
        Assert.Null(player.ActiveTrump);
    }

    [Fact]
    public void Titles_follow_the_map()
    {
        // The player belongs to guild 60 of the second siege entry and is one of the married pair,
        // so siege and marriage titles can both apply.
        SiegeMode.Instance.siegeList[1] = new() { guildId = 50 };
        SiegeMode.Instance.siegeList[2] = new() { guildId = 60 };
        MarryMode.Instance.MarryIdA = 2;
        var player = new PlayerVo { Id = 2, FameTitleId = 4, guildId = 60, titleList = [9, 8, 30005] };
        _stage.Show(player);

        Assert.Equal("titles 4 8 9 30005", On(new() { type = 1 }));
        Assert.Equal("titles 4 30005 30005", On(new() { type = 8 }));
        Assert.Equal("titles 8", On(new() { type = 5, subtype = 9 }));
        // On map 60008 the title depends on the guild: 60 is in the siege list and gets 20417,
        // guild 0 gets nothing.
        Assert.Equal("titles 20417", On(new() { unikey = 60008 }));
        player.guildId = 0;
        Assert.Equal("titles ", On(new() { unikey = 60008 }));
        GameConfig.FuncMode = FUNCTION_MODE.TW_CHECK;
        Assert.Equal("titles 4", On(new() { type = 1 }));
        // FuncMode is static and would otherwise change the titles in later tests.
        GameConfig.FuncMode = FUNCTION_MODE.NORMAL;

        // The map is set first because UpdateTitleInfo reads it. Earlier notes are dropped, and
        // just the first new one is kept.
        string On(SysMapVo map)
        {
            MapParser.Instance.MapVo = map;
            _stage.Take();
            player.UpdateTitleInfo();
            return _stage.Take().Split(", ")[0];
        }
    }
}
