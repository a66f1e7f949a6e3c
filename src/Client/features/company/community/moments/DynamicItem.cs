namespace com.game.module.Community;

/// <summary>A whole moment: its quote, its counts and buttons, who likes it and what has been said about it.</summary>
/// <param name="actions">The name of its row of buttons.</param>
public abstract class FullMoment(SceneObject obj, string actions) : MomentCard(obj)
{
    private const int ActionsHeight = 34;

    protected static readonly string Bracket = Verbatim("[");

    public PZoneMoment zoneMoment { get; private set; } = new();

    protected static CommunityControl Control => CommunityControl.Instance;

    /// <summary>The key of the question before it is deleted.</summary>
    protected abstract string DeleteQuestion { get; }

    /// <returns>Its height.</returns>
    public virtual float SetData(PZoneMoment zone)
    {
        zoneMoment = zone;
        ShowHead(Posting.Of(zone), more: Chain(zone));
        ShowPictures(zone.pictures);
        var quote = gameObject.Find("quote")!;
        Stack(quote, zone.forwardMoment is [var source, ..] ? new QuoteItem(quote).SetData(Posting.Of(source)) : 0);
        ShowActions(zone);
        StackText("names", zone.like.Count == 0 ? "" : Ink + string.Join(" ", zone.like.Select(Liker)), "names/Sprite");
        var lines = zone.comments.Where(static comment => comment.roleName.Count > 0).Select(CommentLine).ToList();
        StackText("comment", lines.Count == 0 ? "" : Ink + string.Join("\n", lines), "comment/bg");
        return Finish();
    }

    protected virtual string Chain(PZoneMoment zone) => "";

    protected abstract string Liker(PZoneMomentRole role);

    protected abstract string CommentLine(PZoneMomentComment comment);

    protected abstract void OnLiuYan();

    protected virtual void OnZhuan() => CommunityForwardView.Instance.OpenView(zoneMoment);

    private void ShowActions(PZoneMoment zone)
    {
        var row = gameObject.Find(actions)!;
        var isOwn = zone.roleId == MeVo.instance.Id;
        Stack(row, ActionsHeight);
        Offer("xin", zone.likeNum, () => Control.Like(zone.id));
        Offer("liuyan", zone.commentNum, OnLiuYan);
        Offer("zhuan", zone.forwardNum, OnZhuan);
        row.Find("report")!.SetActive(!isOwn && zone.roleId != 0);
        row.Find("del")!.SetActive(isOwn);
        OnClick($"{actions}/report", () => CommunityReportView.Instance.OpenView(zone));
        OnClick($"{actions}/del", () => Lifetimes.Map.Ask(Word(DeleteQuestion), () => Control.DelMoments(zone.id)));

        void Offer(string button, uint count, Action click)
        {
            Get<Label>($"{actions}/{button}/count").Text = $"{count}";
            OnClick($"{actions}/{button}", click);
        }
    }
}

/// <summary>A moment in a feed.</summary>
public sealed class DynamicItem(SceneObject obj) : FullMoment(obj, "bodys")
{
    protected override string DeleteQuestion => "CommunityDynamicsView_1100";

    public override float SetData(PZoneMoment zone)
    {
        OfferMenu(Posting.Of(zone), alsoOfficial: false);
        gameObject.Find("base/btn_share")!.SetActive(zone.roleId == MeVo.instance.Id);
        OnClick("base/btn_share", OnShare);
        OnClick("names/Sprite", OnLiuYan);
        OnClick("comment/bg", OnLiuYan);
        return base.SetData(zone);
    }

    /// <summary>Only the author's own words get their emoticons: an unseen space keeps the codes in the chain as they were written.</summary>
    protected override string Chain(PZoneMoment zone) =>
        string.Concat(zone.forwards.Select(static link => $" //{Named(link.name, link.servId)} {Verbatim(link.content).Replace("/", "/\u200B")}"));

    protected override string Liker(PZoneMomentRole role) => $"{Bracket}{Named(role)}]";

    protected override string CommentLine(PZoneMomentComment comment) => comment.roleName is [var writer, var answered, ..]
        ? Word("CommunityDynamicsView_400", Named(writer), Named(answered), Verbatim(comment.content))
        : $"{Liker(comment.roleName[0])} {Verbatim(comment.content)}";

    protected override void OnLiuYan() => CommunityDynamicsView.Instance.ShowDetail(zoneMoment);

    protected override void OnZhuan()
    {
        if (!CommunityDynamicsView.CheckCd()) base.OnZhuan();
    }

    private void OnShare()
    {
        var id = zoneMoment.id;
        Audience.Ask("CommunityDynamicsView_800", channel => Control.Share(channel, id), "CommunityDynamicsView_900", "CommunityDynamicsView_1000");
    }
}

/// <summary>A moment in which somebody has answered the player, with only those answers.</summary>
public sealed class TipsItem(SceneObject obj) : MomentCard(obj)
{
    /// <returns>Its height.</returns>
    public float SetData(PZoneMoment zoneTips)
    {
        var answers = zoneTips.comments.FindAll(static comment => comment.roleName is [_, var answered, ..] && answered.id == MeVo.instance.Id)
            .ConvertAll(static comment => Word("CommunityTipsView_200", Named(comment.roleName[0]), Named(comment.roleName[1]), Verbatim(comment.content)));
        ShowHead(Posting.Of(zoneTips), official: "CommunityTipsView_100");
        StackText("comment", answers.Count == 0 ? "" : Ink + string.Join("\n", answers), "comment/bg");
        OnClick("bg", () => OnZoneClick(zoneTips));
        return Finish();
    }

    private static void OnZoneClick(PZoneMoment moment)
    {
        CommunityTipsView.Instance.IsShown = false;
        CommunityReplyView.Instance.SetPZoneMoment(moment, CommunityTipsView.Instance);
        CommunityControl.Instance.MomentsRead(moment.id);
    }
}

internal static class CardLists
{
    private const int Gap = 6;

    /// <summary>Shows cards of different heights one below the other.</summary>
    /// <param name="fill">Answers with the card's height.</param>
    public static void ShowCards(this RowList list, IEnumerable<PZoneMoment> moments, Func<SceneObject, PZoneMoment, float> fill)
    {
        var top = 0f;
        list.Show(moments, (row, moment) =>
        {
            row.Transform.LocalPosition = new(0, top, 0);
            top -= fill(row.Object, moment) + Gap;
        });
    }
}
