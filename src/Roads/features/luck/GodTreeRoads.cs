namespace Lanternvale.Roads;

[Excused("is lost: GodTreeView/left/next", "is lost: GodTreeView/right/ScrollView/Grid/item",
    Because = "an opening begins at the next level, and an open one stays where the player is")]
public sealed class GodTreeRoads : Road
{
    public void The_tree_is_watered_until_it_grows_and_its_reward_is_claimed()
    {
        AsVeteran();
        See("btn_GodTree/hhhd");
        Click("btn_GodTree");
        Reads("btn_one/costone", "GodTreeView_1200");
        Station("sapling");
        Click("btn_one");
        Stays(() => Me.diamond, () => Confirm("GodTreeView_700"));
        PopUpPasses();
        Reads("progress/txt", "10/50");
        Reads("freetips", "Free again in 00:09");
        Click("btn_ten");
        Falls(() => Me.diamond, () => Confirm());
        PopUpPasses();
        Reads("nowgradelvl", "Level 1");
        Reads("btn_ten/costten", "120");
        See("Grid/item0/hhhd");
        Station("grown");

        Hold("Grid/item0");
        Hero.Record<TreeRules.Tree>().Level = 0;
        Release();
        Refused(GiftRules.NotEarned);
        See("Grid/item0/close");
        Hero.Record<TreeRules.Tree>().Level = 1;
        See("Grid/item0/hhhd");
        Click("Grid/item0");
        PopUpPasses();
        See("Grid/item0/open");
        Click("Grid/item2");
        NotSent("122_4");
        Reads("nextnamelvl", "level 3");
        Click("btn_close");
        Gone("btn_GodTree/hhhd");
    }

    public void The_tree_has_grown_although_the_answer_is_lost()
    {
        AsVeteran();
        Click("btn_GodTree");
        Click("btn_ten");
        LoseAnswer<GodtreeWaterMsg_122_3>(() => Confirm());
        Reads("nowgradelvl", "Level 1");
    }

    public void The_next_weeks_tree_stands_there_at_once()
    {
        AsVeteran();
        Click("btn_GodTree");
        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(Hero.Clock.WeekEnd()) + 5));
        Expect(() => GodTreeMode.Instance.activityOverTime > ServerTime.Instance.Timestamp);
        Gone("GodTreeView_600");
    }

    public void What_last_weeks_tree_still_held_comes_by_post()
    {
        AsVeteran(stage: static hero => hero.Record<TreeRules.Tree>().Level = 2);
        Advance(TimeSpan.FromSeconds(Hero.Clock.Until(Hero.Clock.WeekEnd()) + 5));
        Expect(() => Hero.Record<Mailbox>().Letters.Exists(static letter => letter.Title == "The wishing tree"));
    }

    public void A_full_grown_tree_takes_no_more_water()
    {
        AsVeteran(stage: static hero => (hero.Record<TreeRules.Tree>().Level, hero.Record<TreeRules.Tree>().Exp) = (TreeRules.Top, 250));
        Click("btn_GodTree");
        Gone("nextnamelvl");
        Click("btn_ten");
        Confirm();
        PopUpPasses();
        Reads("progress/txt", "300/300");
        Gone("btn_one");
        Station("top");
    }
}
