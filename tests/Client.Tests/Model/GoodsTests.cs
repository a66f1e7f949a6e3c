/*
 * Pins the rules for items and equipment: telling kinds apart, names and colours, checking costs,
 * ordering potions, and weighing pieces against each other by combat power. The Stage holds a
 * small set of records that the lookups in GoodsConst and VoUtils read, while the bag and the worn
 * equipment are singletons filled by each test. Ids without a record, such as 8, stand for unknown
 * items. Expected numbers follow from the records, so changing a record changes several tests.
 */
using com.game.Public.core;
using com.game;
using com.game.consts;
using com.game.data;
using com.game.manager;
using com.game.module.Goods;
using com.game.module.Role;
using com.game.module.Stores;
using com.game.module.SystemSetting;
using com.game.utils;
using com.game.vo;
using Lanternvale.Engine;
using Lanternvale.ProtocolMirror;
using Lanternvale.Tests.Framework;
using PCustomDataType;
using static com.game.consts.PropertyConst;

namespace Lanternvale.Tests.Model;

public sealed class GoodsTests : IDisposable
{
    /// <summary>
    /// Id 5 is both an item and a treasure on purpose, and skill 1 leads to skill 2, where the
    /// chain ends. The blade's extra attributes are a plain luck of 3 and a health share of 5000,
    /// which is 50%.
    /// </summary>
    private readonly Stage _stage = new(
        new SysItemVo { unikey = 5, id = 5, name = "lantern", color = 5, type = 18, subtype = 10, other = "4", icon = 12 },
        new SysTrumpVo { unikey = 5 }, new SysItemVo { unikey = 6, id = 6, color = 1 }, new SysItemVo { unikey = 100300, type = 20, subtype = 5 },
        new SysItemVo { unikey = 100129, id = 100129, other = "60" }, new SysItemVo { unikey = 100128, id = 100128, other = "5" },
        new SysItemVo { unikey = 100127, id = 100127, other = "5" },
        new SysSuitVo { unikey = 3, name = "Moonlit" },
        new SysEquipVo { unikey = 20000, id = 20000, name = "Blade", job = 1, pos = 1, color = 4, hp = 100, att_p_min = 10, att_p_max = 20, extra_attr = [[7, 0, 3], [1, 1, 5000]], equip_skill = 1 },
        new SysEquipVo { unikey = 20010, id = 20010, name = "Stick", job = 1, pos = 1, color = 1, hp = 10 },
        new SysSkillBaseVo { unikey = 1, id = 1, next = 2 }, new SysSkillBaseVo { unikey = 2, id = 2 },
        new SysPolishVo { unikey = 70, attr = 1, value = 50 });

    private readonly GoodsMode _bag = GoodsMode.Instance;
    private readonly RoleMode _role = RoleMode.Instance;

    /// <summary>
    /// Blade and stick are made for job 1. The stage is already set up here, as fields are
    /// initialized before this body.
    /// </summary>
    public GoodsTests() => Stage.Me.job = 1;

    /// <summary>
    /// A new instance is made for each test, but the bag and the role mode are shared, so they are
    /// emptied by hand.
    /// </summary>
    public void Dispose()
    {
        _stage.Dispose();
        _bag.Clear();
        _role.Clear();
    }

    /// <summary>
    /// Both limits lie outside: equipment runs from 10001 to 99999.
    /// </summary>
    [Theory]
    [InlineData(10000u, false)]
    [InlineData(10001u, true)]
    [InlineData(99999u, true)]
    [InlineData(100000u, false)]
    public void Equipment_is_told_by_its_id(uint id, bool isEquip) => Assert.Equal(isEquip, GoodsConst.IsEquip(id));

    [Fact]
    public void Items_are_told_apart()
    {
        // The treasure record wins over the item record of 5, and an id without any record counts
        // as a plain item.
        Assert.Equal([ItemType.Trump, ItemType.BaseGoods, ItemType.Equip, ItemType.BaseGoods], new uint[] { 5, 6, 20000, 8 }.Select(GoodsConst.getItemType));
        // The 4 is read from the item's other field.
        Assert.Equal((4, 0), (GoodsConst.IsNameColorChangeCard(5), GoodsConst.IsNameColorChangeCard(6)));
        Assert.Equal((9, 11, -1), (GoodsConst.EquipIndex2VoPos(1), GoodsConst.EquipVoPos2Index(99), GoodsConst.EquipVoPos2Index(11)));
        Assert.Equal([false, true, true, false], new byte[] { 0, 1, 10, 11 }.Select(GoodsConst.IsCommonEquip));
        // Type and subtype are joined as 20 times 100 plus 5.
        Assert.Equal((119, 2005), (VoUtils.GetGoodsType(new() { goodsId = 99999 }), VoUtils.GetGoodsType(new() { goodsId = 100300 })));
    }

    [Fact]
    public void Qualities_colour_the_names()
    {
        Assert.True(GoodsConst.GetNameColor(5, out var name, out string tag));
        Assert.Equal(("lantern", "[FF6600]"), (name, tag));
        // An unknown item still sets both results, an empty name and grey, so callers can draw it.
        Assert.False(GoodsConst.GetNameColor(8, out name, out tag));
        Assert.Equal(("", "[7c7c7c]"), (name, tag));
        Assert.Equal(("[7c7c7c]{0}[-]", "[675446]{0}[-]"), (GoodsConst.ConvertColorFormat(8, false), GoodsConst.ConvertColorFormat(1, true)));
        Assert.Equal([1, 0, 0], GoodsConst.GetGoodsOrEquipColorTypes(8));
        Assert.Equal("Blade", GoodsConst.GetEquiptNameByTransLv(20000, 0, 0));
        // The suit 3 gives the first word and the 4 the ending; with zeros, as above, the plain
        // name remains.
        Assert.Equal("Moonlit Blade·4× inherited", GoodsConst.GetEquiptNameByTransLv(20000, 4, 3));
    }

    [Fact]
    public void Needs_are_counted_in_money_and_items()
    {
        // Money is compared with the character's own purse, other items with the count in the bag.
        Stage.Me.gold = 99;
        _bag.CountDic[6] = 2;
        Assert.True(GoodsConst.IsEnough((int[][]?)null, false));
        // Having exactly the amount is enough, no list at all is met, and so is a negative need
        // for an item nobody holds.
        Assert.True(GoodsConst.IsEnough([[900003, 99], [6, 2], [8, -1]], false));
        Assert.False(GoodsConst.IsEnough([[900003u, 100]], false));
        // The purse is wider than the item's number, so the amount is capped at the largest uint
        // instead of wrapping.
        Stage.Me.gold = ulong.MaxValue;
        var gold = GoodsConst.GetItemVO(900003);
        Assert.Equal((uint.MaxValue, 1), (gold.num, gold.itemType));

        var sources = GoodsGuideToGetView.Instance;
        Assert.True(GoodsConst.isGoldEnough(5, () => Assert.Fail("there is enough")));
        Stage.Me.gold = 4;
        // Still 0, so the check that succeeded did not open the hint on where to get gold; the
        // failing one below does.
        Assert.Equal(0u, sources.goodsId);
        Assert.False(GoodsConst.isGoldEnough(5, null));
        Assert.Equal(GoodsConst.GOLD_GOODS_ID, sources.goodsId);
    }

    [Fact]
    public void One_order_of_potions_at_a_time()
    {
        var outbox = new Outbox();
        AppNet.main = new SceneObject("main").Add<Main>();
        // The query is lazy and runs over the sent messages anew at each check, so it sees orders
        // made later.
        var orders = outbox.Sent.Cast<Request_5_19>().Select(static order => (order.goodsId, (int)order.num));
        AppNet.gameNet = outbox;
        // 255 gold at 10 a potion buys 25, and the rest of 5 is kept.
        Stage.Me.gold = 255;
        SystemSettingMode.Instance.AutoBuyHp = true;
        SystemSettingMode.Instance.AutoBuyMp = false;
        ShopMode.Instance.Infos.Add(new() { goodsId = 100127, price = 10, priceType = (byte)StoreShopConst.MoneyType.Gold });
        // Nothing is in the bag, so 0 comes back while an order goes out. The second call finds
        // that order pending, and the third asks for the kind whose automatic buying is off.
        Assert.Equal(0u, GoodsConst.GetAutoEatGoodsId(true));
        Assert.Equal(0u, GoodsConst.GetAutoEatGoodsId(true));
        Assert.Equal(0u, GoodsConst.GetAutoEatGoodsId(false));
        Assert.Equal([(100127u, 25)], orders);

        _bag.CountDic[100125] = 1;
        _bag.CountDic[100127] = 1;
        Assert.Equal(100127u, GoodsConst.GetAutoEatGoodsId(true));
        // Both steps are needed for a second order: an empty bag, and an end to waiting for the
        // first reply.
        _bag.CountDic.Clear();
        Lifetimes.Link.End(); // no reply is waited for any more
        GoodsConst.GetAutoEatGoodsId(true);
        Assert.Equal(2, orders.Count());
    }

    /// <summary>Combat power of a few attributes, as "id=value".</summary>
    [Theory]
    [InlineData("", 1, 1, 0)]
    [InlineData("1=1000", 1, 1, 200)]
    [InlineData("3=100 4=200 7=10", 1, 1, 310)]
    [InlineData("3=100 4=200 7=10", 2, 1, 0)]
    [InlineData("11=100 12=100 13=100 14=100", 1, 2, 24)]
    [InlineData("48=3", 1, 1, 6)]
    [InlineData("21=1", 1, 1, 3)]
    [InlineData("1=-50", 1, 1, 0)]
    [InlineData("32=10 33=20 20=4 34=5 53=100", 2, 3, 51)]
    public void Combat_power(string attributes, int attType, int level, uint power)
    {
        // The table's pairs become a dictionary of attributes. In the third row attack gives 100 +
        // 200, and luck 10 adds a tenth of the spread of 100, which makes 310; the other attack
        // type makes the same attributes worth 0.
        var dictionary = attributes.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('='))
            .ToDictionary(pair => (PropertyConst)int.Parse(pair[0]), pair => int.Parse(pair[1]));
        Assert.Equal(power, GoodsConst.CalcFightPoint(dictionary, (AttType)attType, level));
    }

    [Fact]
    public void Equipment_gives_attributes()
    {
        var blade = BaseDataMgr.instance.getEquipVo(20000);
        // Health is 5100 because this method adds the share of 5000 as a plain number to 100; the
        // next one leaves the share out.
        Assert.Equal((6, 5100), (GoodsConst.GetSysEquipProperty(blade)[luck], GoodsConst.GetSysEquipProperty(blade)[hp]));
        Assert.Equal((3, 100), (GoodsConst.GetEquipProperty(new() { goodsId = 20000 })[luck], GoodsConst.GetEquipProperty(new() { goodsId = 20000 })[hp]));
        var starred = GoodsConst.GetAdvanceEquipProperty(20000, 5);
        // Five stars double the attack of 10 to 20.
        Assert.Equal((20, 40, 6), (starred[att_p_min], starred[att_p_max], starred[luck]));
        Assert.Equal(9, GoodsConst.GetAdvanceEquipProperty(new PGoods { goodsId = 20000, star = 5 })[luck]);
        // Unknown equipment gives an empty set, not null.
        Assert.Empty(GoodsConst.GetAdvanceEquipProperty(8, 1));
    }

    [Fact]
    public void A_piece_is_weighed_with_all_that_was_done_to_it()
    {
        // The blade's 50% health share is taken from this value and gives 500.
        Stage.Me.Hp = 1000;
        Stage.Me.AttType = AttType.phy;
        Stage.Me.AttPMin = 100;
        Stage.Me.AttPMax = 300;
        // For the bare piece, 700 health times 0.2 is 140, attack adds 30 and luck 0.6; the sum of
        // 170.6 is rounded to 171.
        var piece = new PGoods { goodsId = 20000, equip = [new() { appraiseAttr = [new() { type = 1, val = 100 }] }] };
        // health 100 + half of 1000 + 100 identified, times 0.2; attack 30; luck 6 on a spread of 10
        Assert.Equal(171u, GoodsConst.CalcEquipFightPoint(piece, null, 1));
        // polish adds 50 health; the place's luck 2 counts 20 each
        Assert.Equal(201u, GoodsConst.CalcEquipFightPoint(piece, new() { luck = 2, polishAttrs = [new() { polish = [70, 71] }] }, 1));
    }

    [Fact]
    public void Better_pieces_are_noticed()
    {
        var (stick, blade) = (Piece(1, 20010), Piece(2, 20000));
        // With nothing worn in that place, any usable piece is better.
        Assert.True(GoodsConst.CompareOnBodyEquipt(stick));
        _role.equipList.Add(stick);
        // An equal piece is not better.
        Assert.False(GoodsConst.CompareOnBodyEquipt(stick));
        Assert.True(GoodsConst.CompareOnBodyEquipt(blade));
        Assert.Equal([2u], _bag.equipIdList);
        // A broken piece is not recommended by its attributes, until the figure stored for it
        // below, 50, beats the character's 49.
        blade.durability = 0;
        Assert.False(GoodsConst.CompareOnBodyEquipt(blade));
        _bag.m_EquipFight[2] = 50;
        Stage.Me.FightPoint = 49;
        Assert.True(GoodsConst.CompareOnBodyEquipt(blade));

        _bag.EquipDic[2] = blade;
        Assert.False(GoodsConst.CompareOnBagEquip(stick));
        // One identified attribute on the blade turns the answer for the stick around, though the
        // stick itself is unchanged.
        blade.equip[0].appraiseAttr.Add(new() { type = 1, val = 1 });
        Assert.True(GoodsConst.CompareOnBagEquip(stick));
        // The place is found by looking where the piece is kept: bag equipment gives 6, worn 2,
        // and a piece in neither 0.
        Assert.Equal((6, 2, 0), (GoodsConst.GetGoodsRepos(blade), GoodsConst.GetGoodsRepos(stick), GoodsConst.GetGoodsRepos(Piece(3, 20000))));

        static PGoods Piece(uint id, uint kind) => new() { id = id, goodsId = kind, pos = 1, durability = 10, equip = [new() { pos = 1 }] };
    }

    [Fact]
    public void A_piece_that_was_passed_on_has_a_better_skill()
    {
        // Passing on moves one step along the skill's chain and stops at its end, so 9 gives the
        // same as 1. Without equipment details there is no skill, as the last check shows.
        int Skill(byte heirs) => VoUtils.GetEquiptSkillID(new() { goodsId = 20000, equip = [new() { transLvl = heirs }] });
        Assert.Equal((1, 2, 2), (Skill(0), Skill(1), Skill(9)));
        Assert.Equal(0, VoUtils.GetEquiptSkillID(new() { goodsId = 20000 }));
    }
}
