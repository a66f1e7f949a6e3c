namespace com.game.module.Community;

/// <summary>A feed of moments, below a bar that chooses the feed, or in which the player writes.</summary>
[InTemplate(CommunityView.Template, "dongtai")]
public sealed partial class CommunityDynamicsView : CommunityPage<CommunityDynamicsView>
{
    private const float NearTheEnd = 0.98f;

    [Child] private SceneObject top_def, top_reply, top_send, top_hot;
    [Child("dynamics")] private SceneObject objDynamics;
    [Child("dynamics/panel")] private ScrollView scView;
    [Child("dynamics/panel/list")] private RowList items;
    [Child("top_reply/desc")] private TextInput inputReply;
    [Child("top_def/btn_my")] private Toggle btnMy;
    [Child("top_def/btn_home")] private Toggle btnHome;
    [Child("top_hot/btn_myServer")] private Toggle btnMyServer;
    [Child("top_hot/btn_allServer")] private Toggle btnAllServer;
    [Child("top_hot/btn_official")] private Toggle btnOfficial;
    [Child("top_def/btn_tips/hhhd")] private SceneObject hhh_tips;

    private bool isMy = true;

    /// <summary>The page asks for its first feed itself.</summary>
    private ulong chosenFeed = CommunityMode.HomeFeed;

    private ZoneMomentsMsg_76_21? zoneMomentsMsg;

    /// <summary>What the reply bar comments on.</summary>
    private PZoneMoment? zoneMoment;

    public void SetIsMy(bool isMy)
    {
        this.isMy = isMy;
        ShowBar(top_def);
    }

    public void SetDef()
    {
        ShowBar(top_def);
        if (isMy) Choose(btnHome, CommunityMode.HomeFeed);
    }

    public void SetHot()
    {
        ShowBar(top_hot);
        Choose(btnAllServer, CommunityMode.WorldFeed);
    }

    public void CloseSend() => ShowBar(top_def);

    internal void ScrollToStart() => scView.ResetPosition();

    public void OnReply(PZoneMoment zone)
    {
        zoneMoment = zone;
        OnDongtai();
    }

    public void OnDongtai(SceneObject? go = null) => ShowBar(top_reply);

    public void ShowDetail(PZoneMoment moment)
    {
        IsShown = false;
        CommunityReplyView.Instance.SetPZoneMoment(moment, this);
    }

    public void LayoutRepositionAndSetActive(bool active)
    {
        IsShown = (active || IsShown) && !CommunityReplyView.Instance.IsShown;
        UpdateAll();
    }

    public void LayoutReposition() => LayoutRepositionAndSetActive(false);

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, DataUpdatedWithParam);

    public override void Update() => hhh_tips.SetActive(Mode.IsReplyCommentTips);

    protected override void Init()
    {
        (Toggle Tab, ulong Tag)[] feeds =
        [
            (btnHome, CommunityMode.HomeFeed), (btnMy, Me.Id), (btnMyServer, CommunityMode.ServerFeed), (btnAllServer, CommunityMode.WorldFeed),
            (btnOfficial, CommunityMode.OfficialFeed),
        ];
        foreach (var (tab, tag) in feeds)
            tab.OnChange.Add(() =>
            {
                if (tab.Value) Choose(tab, tag);
            });
        OnClick("top_def/btn_tips", OnTips);
        WireBar(inputReply, back: CloseSend, send: SendComment);
        scView.OnDragFinished.Add(ChangeDirection);
        scView.OnStopped.Add(ChangeDirection);
        scView.OnEndReached.Add(ChangeDirection);
        InitPosting();
    }

    /// <summary>Of the five feeds one is chosen, though their tabs stand in two bars.</summary>
    private void Choose(Toggle tab, ulong tag)
    {
        var isOther = tag != chosenFeed;
        chosenFeed = tag;
        tab.Value = true;
        if (!isOther) return;
        ScrollToStart(); // feeds share moments, so the list would take this one for the last and keep the place
        Mode.GetNextZoneMomentsPage(tag);
    }

    private void ShowBar(SceneObject bar)
    {
        foreach (var one in (SceneObject[])[top_def, top_hot, top_send, top_reply]) one.SetActive(one == bar && (isMy || one != top_def));
        objSend.SetActive(bar == top_send);
        objDynamics.SetActive(bar != top_send);
    }

    private void DataUpdatedWithParam(object sender, int code, object? param)
    {
        switch (code, param)
        {
            case (CommunityMode.UPDATE_ZONEMOMENTS, ZoneMomentsMsg_76_21 moments):
                zoneMomentsMsg = moments;
                UpdateAll();
                if (moments.page < 2 || Mode.PagesReplace) items.ScrollToStartIfNew();
                break;
            case (CommunityMode.UPDATE_ZONE_MOMENT_COMMENT_ONE, _):
                UpdateAll();
                break;
            case (CommunityMode.UPDATE_ZONEMOMENT, PZoneMoment moment):
                ShowDetail(moment);
                break;
        }
    }

    private void UpdateAll()
    {
        if (zoneMomentsMsg != null) items.ShowCards(zoneMomentsMsg.list, static (card, moment) => new DynamicItem(card).SetData(moment));
    }

    /// <summary>By hand or by the wheel, the player has come to the end.</summary>
    private void ChangeDirection()
    {
        if (scView.Position.Y >= NearTheEnd && !AppNet.main.Replies.AreAwaited) Mode.GetNextZoneMomentsPage(CommunityMode.NextPage);
    }

    private void SendComment()
    {
        if (zoneMoment != null) Control.RepZoneComment(zoneMoment.id, inputReply.Text);
    }

    private void OnTips()
    {
        CommunityTipsView.Instance.IsShown = true;
        CommunityTipsView.Instance.UpdateTips();
        IsShown = CommunityLiuYanView.Instance.IsShown = false;
    }
}
