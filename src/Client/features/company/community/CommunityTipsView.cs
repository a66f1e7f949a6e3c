namespace com.game.module.Community;

/// <summary>Who has answered the player, and whom the player follows.</summary>
[InTemplate(CommunityView.Template, "tips")]
public sealed partial class CommunityTipsView : CommunityPage<CommunityTipsView>
{
    [Child("top_def/btn_follow")] private Toggle btn_follow;
    [Child("top_def/btn_history")] private Toggle btn_history;
    [Child("body/history")] private SceneObject history;
    [Child("body/follow")] private SceneObject follow;
    [Child("body/history/panel/list")] private RowList items;
    [Child("body/follow/list/grid")] private RowList followItems;

    private bool hasReadOn;

    public void UpdateTips()
    {
        Mode.IsReplyCommentTips = false;
        ShowChosenList();
        Fill();
        items.ScrollToStartIfNew();
    }

    protected override void Init()
    {
        OnClick("top_def/btn_back", () =>
        {
            IsShown = false;
            CommunityDynamicsView.Instance.IsShown = true;
        });
        btn_follow.OnChange.Add(ShowChosenList);
        btn_history.OnChange.Add(ShowChosenList);
    }

    /// <summary>Whoever has read on among the followed keeps his place.</summary>
    protected override void AskServer()
    {
        if (!hasReadOn) AskFollowed(1);
    }

    protected override void Fill()
    {
        items.ShowCards(Mode.zoneMomentCommentTips, static (card, moment) => new TipsItem(card).SetData(moment));
        followItems.Show(Mode.followInfo, ShowFollowed, more: Mode.NextFollowPage is > 0 and var next ? () => AskFollowed(next) : null);
    }

    private void AskFollowed(ushort page)
    {
        hasReadOn = page > 1;
        WhileOpen.Ask<ZoneFollowInfoMsg_76_33>(Module_76.write_76_33(page), _ => Fill());
    }

    private void ShowChosenList()
    {
        follow.SetActive(btn_follow.Value);
        history.SetActive(!btn_follow.Value);
    }

    private static void ShowFollowed(ListRow row, PZoneMomentFollow role)
    {
        row.Text("name", MomentCard.Author(role.roleId, role.name, role.servId, "CommunityTipsView_100"));
        HeadSpriteIcon.On(row.FindChild("head")!).SetInfo(role.roleId, role.job, role.customIcon, isRect: true);
        row.Show("desc", role.isFollowMe == 1);
        row.OnClick("home", () => CommunityView.Instance.OpenView(role.roleId, false));
    }
}
