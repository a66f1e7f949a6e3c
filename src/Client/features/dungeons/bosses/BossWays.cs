namespace com.game.module.WildBoss;

/// <summary>How the player gets to a boss, from a tab or from the news of its return. The server takes what it costs.</summary>
public static class BossWays
{
    /// <summary>A layer of the bosses' home receives those whose VIP level is this much above its number.</summary>
    public const int VipAboveLayer = 3;

    private const int StepsBefore = 6;

    public const uint CrossTicket = 100024, CrossTicketPrice = 4807;

    /// <summary>Tells the player if so.</summary>
    public static bool IsThere(uint map) => Objects(MapParser.Instance.MapId == map, "RandEvelView_500");

    /// <summary>Tells the player if so.</summary>
    public static bool IsTooYoungFor(SysMapVo? map) => Objects(MeVo.instance.Level < map?.lvl, "WildBossNewView_500");

    /// <summary>Shows a text if something stands in the way, and says whether it does.</summary>
    public static bool Objects(bool isInTheWay, string key)
    {
        if (isInTheWay) MessageManager.Show(Word(key));
        return isInTheWay;
    }

    public static void Enter(uint map) => MapMode.Instance.changeScene(map);

    public static void Walk(uint map) => AutoRoad.LeaveFor(map, () =>
    {
        StopFighting();
        Approach(map);
    });

    /// <summary>Whoever is sent to a boss fights it as soon as he is there, unless he strikes by the keys.</summary>
    public static void Approach(uint map)
    {
        var way = WayTo(map);
        way.atEnd = static _ =>
        {
            if (!BattleMode.Instance.FightsByHand) AppMap.HeroAi?.FightBoss();
        };
        AutoRoad.moveTo(way);
    }

    /// <summary>A boss waits in the middle of its map, and not at the gate. The walk ends a few steps before it.</summary>
    private static RunPathVo WayTo(uint map) =>
        MapParser.GetMapDataVo(map, 1) is { } ground ? new(map, ground.tileCol / 2, ground.tileRow / 2, cut: StepsBefore) : new(map);

    public static void EnterHome(uint map) => MapMode.LeaveFor(() =>
    {
        StopFighting();
        MapMode.Instance.changeScene(map, toX: 5, toY: 1.5f);
    });

    /// <summary>Names the tickets that a boss across the servers takes, or the price of those that are missing.</summary>
    public static void AskForTickets(int needed, Action go)
    {
        var name = GoodsNames.Coloured(CrossTicket);
        var held = GoodsMode.Instance.getGoodsCountInBag(CrossTicket);
        if (held >= needed) Lifetimes.Map.Choose(Word("CrossServerBossView_200", name, held), go, tick: ConfirmCommands.CROSS_SERVER_BOSS_OK);
        else if (BaseDataMgr.instance.GetSysPriceVos(CrossTicketPrice) is { diam: [var each, ..] } price)
        {
            var missing = needed - held;
            var money = StoreShopConst.getMoneyNameByMoneyType((StoreShopConst.MoneyType)price.money);
            var question = Word("CrossServerBossView_100", name, (long)each * missing, money, missing, name, held);
            Lifetimes.Map.Choose(question, go, tick: ConfirmCommands.CROSS_SERVER_BOSS_NO);
        }
    }

    private static void StopFighting()
    {
        AppMap.HeroAi?.SetTaskMonster(null);
        if (!HalfAuto.IsOn) return;
        HalfAuto.Switch(false);
        MainView.Instance.skillView.UpdateAutoSystem();
    }
}
