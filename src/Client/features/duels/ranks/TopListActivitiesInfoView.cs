/*
 * Fills the two panels that show a single contest, one for players and one for guilds. Both
 * override Show, which turns a PRankActivity into a sequence of ContestPrize: the rewards by place
 * first, then the goal with its state. The players' panel also writes the leaders, the first
 * place's reward and the link text straight to its own children. It takes the goal and link texts
 * from TopListActivitiesView, and its buttons pass m_RainID to the static methods there.
 */
namespace com.game.module.Ranks;

/// <summary>A contest of players, with whoever leads it. The window of the first week has it too.</summary>
[InTemplate(TopListActivitiesView.Template, "activities")]
public sealed partial class TopListActivitiesInfoView : ContestPanel<TopListActivitiesInfoView>
{
    [Child("first/singlehead")] private Sprite singleHead;
    [Child("first/doublehead")] private SceneObject doubleHead;
    [Child("first/doublehead/head1")] private Sprite head1;
    [Child("first/doublehead/head2")] private Sprite head2;
    [Child("first/lab_title")] private Label firstTitle;
    [Child("first/grid")] private RewardStrip firstReward;
    [Child("first/btn_rank")] private Button btn_rank;
    [Child] private Label lab_look;

    protected override (string, string) TimeKeys => ("TopListActivitiesInfoView_400", "TopListActivitiesInfoView_900");

    protected override void Init()
    {
        btn_rank.onClick = _ =>
        {
            // The panel may be standing in this window, so it is closed, if it exists, before the
            // ranking opens.
            GiftSevenDayView.Existing?.CloseView();
            TopListActivitiesView.OpenActivityRank(m_RainID);
        };
        lab_look.Get<UIWidgetContainer>()!.onClick = _ =>
        {
            TopListActivitiesView.Existing?.CloseView();
            TopListActivitiesView.OpenActivityGuideID(m_RainID);
        };
    }

    protected override IEnumerable<ContestPrize> Show(PRankActivity contest)
    {
        ShowLeaders(contest.role);
        // Without any place reward the title and the strip are empty, and the goal is the sole
        // prize returned.
        var best = contest.rankReward.FirstOrDefault();
        firstTitle.Text = best == null ? "" : Word("TopListActivitiesInfoView_500", contest.rankName, best.pos);
        firstReward.Show(best?.reward.Take(MostRewards) ?? []);
        lab_look.Text = TopListActivitiesView.GetActivityInfo(contest);
        // The text is empty for a contest whose feature is missing or locked; hiding the label
        // then takes its click away too.
        lab_look.Object.SetActive(lab_look.Text != "");
        // The first place is already shown at the top, so index 0 is the second place. Four places
        // give purple, blue, one further and the goal, four prizes in all.
        return contest.rankReward.Skip(1)
            .Select((place, index) => index switch
            {
                0 => new ContestPrize(Word("TopListActivitiesInfoView_600", contest.rankName, place.pos), ColorConst.PURPLE_COLOR, place.reward),
                1 => new ContestPrize(Word("TopListActivitiesInfoView_700", contest.rankName, place.pos), ColorConst.BLUE_COLOR, place.reward),
                _ => new ContestPrize(Word("TopListActivitiesInfoView.Further"), ColorConst.Color4_color, place.reward),
            })
            .Append(new(TopListActivitiesView.GetActivityGoal(contest), ColorConst.GREEN_COLOR, contest.goalReward, contest.goalState));
    }

    private static void ShowHead(Sprite head, PRankActivityRole? leader)
    {
        head.SpriteName = leader == null ? "" : RoleMode.Instance.GetPlayerHeadSpriteName(leader.topJob);
        head.Object.Get<Label>("lab_name")!.Text = leader == null ? Word("TopListActivitiesInfoView_800") : Verbatim(leader.topRoleName);
    }

    private void ShowLeaders(List<PRankActivityRole> leaders)
    {
        // No leader and one leader both use the single head, since ShowHead turns null into a
        // placeholder. From two on the pair is shown, and a third leader is left out.
        singleHead.Object.SetActive(leaders.Count < 2);
        doubleHead.SetActive(leaders.Count >= 2);
        ShowHead(singleHead, leaders.FirstOrDefault());
        if (leaders is not [var one, var other, ..]) return;
        ShowHead(head1, one);
        ShowHead(head2, other);
    }
}

/// <summary>The contest of guilds: each place rewards the leader, and the members.</summary>
[InTemplate(TopListActivitiesView.Template, "guildActivities")]
public sealed partial class TopListGuildActivitiesInfoView : ContestPanel<TopListGuildActivitiesInfoView>
{
    protected override (string, string) TimeKeys => ("TopListGuildActivitiesInfoView_100", "TopListGuildActivitiesInfoView_500");

    /// <summary>
    /// Being an iterator, it runs only as the caller walks through the result. Three places give
    /// six prizes, reward before rewardExtra for each, and a goal with rewards makes seven.
    /// </summary>
    protected override IEnumerable<ContestPrize> Show(PRankActivity contest)
    {
        const string green = "[00d124]";
        foreach (var place in contest.rankReward)
        {
            yield return new(ColorConst.Color1Text(Word("TopListGuildActivitiesInfoView_200", green, place.pos)), Color.White, place.reward);
            yield return new(ColorConst.Color1Text(Word("TopListGuildActivitiesInfoView_300", green, place.pos)), Color.White, place.rewardExtra);
        }
        if (contest.goalReward.Count == 0) yield break;
        yield return new(Word("TopListGuildActivitiesInfoView_400", contest.goalName, contest.condition), ColorConst.GREEN_COLOR, contest.goalReward, contest.goalState);
    }
}
