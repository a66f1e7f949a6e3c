using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

public sealed class TitlesRoads : Road
{
    private const uint Keeper = 10005, FreshWick = 20302;

    public void An_owned_title_is_worn_and_another_is_not()
    {
        AsVeteran();
        RaiseMenu();
        Click("btn_gongNeng");
        Click("btn_title");
        Click("Keeper of Lamps");
        Reads("attr_2/0", "+1.5%");
        Click("btn_wear");
        Reads("btn_wear/label", "TitleView_100");
        Expect(() => Me.titleList.SequenceEqual([Keeper]));
        Station("worn");

        Click("Twice Kindled");
        Dead("btn_wear");
        Click("ckb_xf");
        Reads("details/time", "so far: 0");
        Station("patrons");
        Click("btn_close");
        Expect(() => AppMap.Instance.me!.GoTitle!.GetAllBelow<Sprite>().Exists(static sprite => sprite is { Enabled: true, SpriteName: "10005" }));
        Station("overhead");

        Open<TitleView>();
        Click("Keeper of Lamps");
        Click("btn_wear");
        Expect(() => Me.titleList.Count == 0);
    }

    public void A_fleeting_title_counts_down_and_goes()
    {
        AsVeteran();
        Open<TitleView>();
        Click("ckb_xs");
        Reads("details/time", "TitleView_500");
        Falls(() => RoleMode.Instance.titleTimeInfo[0].val, () => Click("btn_wear"));
        Expect(() => Me.titleList.Contains(FreshWick));
        Station("fleeting");

        Advance(TimeSpan.FromDays(3));
        Until(() => Me.titleList.Count == 0, 30); // the news of those days is read first
        Dead("btn_wear");
        Reads("details/time", "Lasts 1 day");
    }

    public void Whoever_does_what_a_title_asks_for_has_it()
    {
        const uint friendOfTheKing = 10002;
        AsVeteran();
        Hero.Did(new Cleared(new Instance(Server.World, MapTypeConst.FirstCopy), 3, true));
        Hero.Couple(Cast["Linnet"], LoveState.Married);
        Hero.Record<Allegiance>().Credit = 1_000_000;
        Advance(TimeSpan.FromDays(1));
        Open<TitleView>();
        foreach (var title in (uint[])[friendOfTheKing, TitleConst.MARRY_TITLE, TitleConst.SUGAR]) Expect(() => RoleMode.Instance.titleList.Contains(title));
        Click("ckb_diy");
        Station("own");

        Hero.Record<TitleRules.Titles>().Owned.Remove(TitleConst.MARRY_TITLE); // as in a hero who married long ago
        SignInAgain();
        Expect(static () => RoleMode.Instance.titleList.Contains(TitleConst.MARRY_TITLE));
        Open(Hero.Part);
        Expect(static () => !RoleMode.Instance.titleList.Contains(TitleConst.MARRY_TITLE));
    }
}
