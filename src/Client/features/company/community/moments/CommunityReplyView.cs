namespace com.game.module.Community;

/// <summary>One moment by itself. Here the player comments, and the names and comments are links.</summary>
[InTemplate(CommunityView.Template, "reply")]
public sealed partial class CommunityReplyView : CommunityPage<CommunityReplyView>
{
    /// <summary>A link reads "what_comment_role_server"; a liker's has the comment 0.</summary>
    private const string OpensMenu = "0", StartsReply = "1";

    [Child("top_reply/desc")] private TextInput inputReply;
    [Child("dynamic")] private ScrollView scroll;
    [Child("dynamic/0")] private SceneObject card;

    private Detail detail = null!;
    private IView? from;

    /// <summary>The comment that is being answered; 0 for the moment itself.</summary>
    private uint replyId;

    private PZoneMoment zoneMoment => detail.zoneMoment;

    /// <param name="from">Where the way back leads: the feed or the notices.</param>
    public void SetPZoneMoment(PZoneMoment zone, IView from)
    {
        this.from = from;
        IsShown = true;
        replyId = 0;
        inputReply.Caption = Word("CommunityReplyView_100");
        inputReply.Text = "";
        detail.SetData(zone);
        scroll.ResetPosition();
    }

    public void BackToDynamics()
    {
        if (!IsShown) return;
        IsShown = false;
        if (from is not CommunityTipsView notices)
        {
            CommunityDynamicsView.Instance.LayoutRepositionAndSetActive(true);
            return;
        }
        notices.IsShown = true;
        notices.UpdateTips();
    }

    /// <summary>Follows a link. One that is malformed, or names somebody who is not there, does nothing.</summary>
    public void SetReply(string? replyRole)
    {
        if (string.IsNullOrEmpty(replyRole)) return;
        replyId = 0;
        if (replyRole.Split('_') is not [var what, var first, var second, var third] || !uint.TryParse(first, out var commentId)
            || !ulong.TryParse(second, out var roleId) || !ushort.TryParse(third, out var servId) || roleId == 0 || roleId == Me.Id) return;

        var comment = zoneMoment.comments.Find(one => one.id == commentId);
        if ((commentId == 0 ? zoneMoment.like : comment?.roleName)?.Find(one => one.id == roleId) is not { } role) return;
        var name = commentId == 0 ? role.name : Mode.GetPZoneMomentRoleName(role);
        if (what == StartsReply && commentId != 0) WriteTo(commentId, Word("CommunityReplyView_300") + name);
        else CommunityInteractiveView.Instance.SetData(roleId, name, servId, commentId == 0 ? "" : comment!.content);
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, (_, code, param) =>
    {
        if (code == CommunityMode.UPDATE_ZONE_MOMENT_COMMENT_ONE && param is PZoneMoment changed && IsShown && changed.id == zoneMoment.id) detail.SetData(changed);
    });

    protected override void Init()
    {
        detail = new(card);
        WireBar(inputReply, back: BackToDynamics, send: OnReply);
        foreach (var (label, ground) in new[] { ("names", "names/Sprite"), ("comment", "comment/bg") })
            card.Get<UIWidgetContainer>(ground)!.onClick = _ => SetReply(card.Get<Label>(label)!.LinkAt(UIEvents.LastHitPoint));
    }

    private void WriteTo(uint comment, string caption)
    {
        replyId = comment;
        inputReply.Caption = caption;
        inputReply.Select();
    }

    private void OnReply()
    {
        if (inputReply.Text == "") return;
        if (replyId != 0) Control.RepZoneRepComment(replyId, inputReply.Text);
        else Control.RepZoneComment(zoneMoment.id, inputReply.Text);
        replyId = 0;
    }

    private sealed class Detail(SceneObject card) : FullMoment(card, "body")
    {
        protected override string DeleteQuestion => "CommunityReplyView_400";

        protected override string Liker(PZoneMomentRole role) => $"{Bracket}[url={OpensMenu}_{Key(0, role)}][09C600]{Verbatim(role.name)}[-][/url]]";

        protected override string CommentLine(PZoneMomentComment comment)
        {
            var writer = comment.roleName[0];
            var key = Key(comment.id, comment.roleName[0]);
            var words = Verbatim(comment.content);
            return comment.roleName is [_, var answered, ..]
                ? Word("CommunityReplyView_200", key, Named(writer), Key(comment.id, answered), Named(answered), words)
                : $"{Bracket}[url={OpensMenu}_{key}]{Named(writer)}[/url]] [url={StartsReply}_{key}]{words}[/url]";
        }

        protected override void OnLiuYan() => Instance.WriteTo(0, Word("CommunityReplyView_100"));

        private static string Key(uint comment, PZoneMomentRole role) => $"{comment}_{role.id}_{role.servId}";
    }
}
