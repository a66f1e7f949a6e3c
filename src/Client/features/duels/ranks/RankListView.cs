/*
 * Draws one ranking for TopListView, which calls SetRank through IRankList when a tab is chosen or
 * a request for a page has ended. SetRank fills the rows; the first filling or a click on a row
 * leads to Select, which clears the stage and lets the subclass show the entry. Subclasses supply
 * the headings, their own columns and the details. With a null message SetRank calls
 * TopListView.AddMore, whose outcome comes in again through SetRank.
 */
namespace com.game.module.Ranks;

internal interface IRankList : IView
{
    /// <summary>Shows the pages that have come; without any it asks for the first.</summary>
    void SetRank(ushort type, RankInfoMsg_20_1? msg);
}

/// <summary>A ranking inside its window: the rows on the right, and on the left the chosen entry with its model.</summary>
public abstract partial class RankListView<T> : BaseView<T>, IRankList where T : RankListView<T>, new()
{
    private const float WingedScale = 125;

    [Child] private SceneObject left;
    [Child] private SceneObject right;
    [Child("right/container/oncenter")] private RowList rows;
    [Child("right/self/numvalue")] private Label ownPlace;
    [Child("right/Time")] private Label time;
    [Child("left/name")] protected Label chosenName;
    [Child("left/vip")] private Sprite chosenVip;
    [Child("left/modelbg")] protected ModelStage stage;
    [Child("left/btn_show")] protected Button btn_show;

    /// <summary>
    /// Null from Forget until the next Select. SetRank takes null as a fresh list, to be scrolled
    /// to its start and given a chosen first row.
    /// </summary>
    private PRank? currentPRank;

    protected ushort type { get; private set; }

    /// <summary>The key of the line that tells when the list was fetched.</summary>
    protected abstract string TimeKey { get; }

    protected static bool ShowsVip => GameConfig.FuncMode != FUNCTION_MODE.TW_CHECK;

    public void SetRank(ushort type, RankInfoMsg_20_1? msg)
    {
        var window = TopListView.Instance;
        // Compared before the new type is stored, so rows and choice go only when the ranking
        // changes; a further page of the same ranking keeps them.
        if (type != this.type) Forget();
        this.type = type;
        // Null and empty differ: null, not yet fetched, leaves only the right side on, an empty
        // list only noneObj, and a filled list both sides.
        window.noneObj.SetActive(msg is { info: [] });
        left.SetActive(msg is { info: [_, ..] });
        right.SetActive(msg is not { info: [] });
        if (msg == null)
        {
            window.AddMore();
            return;
        }
        ShowHeadings();
        // The row list gets a way to ask for more only while later pages remain: on page 3 of 3 it
        // gets null.
        rows.Show(msg.info, FillRow, msg.page < msg.pageSum ? window.AddMore : null);
        ownPlace.Text = msg.pos == 0 ? Unranked() : $"{msg.pos}";
        time.Text = window.isNormal ? Word(TimeKey, TimeUtil.GetServerDateTime()) : "";
        if (msg.info is not [var first, ..]) return;
        if (currentPRank == null) rows.ScrollToStartIfNew();
        // SPELLBOOK goes back to its first entry with each filled message, and Select draws that
        // entry again even if it was already the chosen one.
        if (currentPRank == null || type == RankMode.SPELLBOOK) Select(0, first);
    }

    /// <summary>
    /// The button lies under left, which SetRank shows only when there is an entry to choose; the !
    /// rests on that.
    /// </summary>
    protected override void Init() => btn_show.onClick = _ => LookAt(currentPRank!);

    protected override void HandleAfterOpenView() => Forget();

    protected virtual void ShowHeadings() { }

    protected virtual string Unranked() => Word("TopListVIew.OutRank");

    /// <summary>What only this ranking's rows have.</summary>
    protected abstract void Fill(ListRow row, PRank entry, PRankRole who, Color ink);

    protected abstract void ShowDetails(PRank entry, PRankRole who);

    protected static void Write(ListRow row, string path, object? text, Color ink)
    {
        row.Text(path, text);
        row.Get<Label>(path).Color = ink;
    }

    protected static ulong ValueOf(PRank entry) => entry.data.FirstOrDefault();

    /// <summary>The row of a table that the entry's value names.</summary>
    protected static TRow? RowOf<TRow>(PRank entry) where TRow : class => BaseDataMgr.instance.Find<TRow>((uint)ValueOf(entry));

    /// <summary>A row without an angle faces the player.</summary>
    protected static StagePose Pose(uint angle, float height = 0) => new(Angle: angle == 0 ? 180 : angle, Height: height);

    protected void ShowNameOf(PRankRole who)
    {
        chosenName.Text = $"{RoleRebornMode.GetShowLv((int)who.lvl)}  {Verbatim(who.name)}";
        UIUtils.SetVipSprite(chosenVip, ShowsVip ? who.vip : (byte)0);
    }

    /// <summary>Wings arrive after the body has been fitted to the stage, so room is left for them.</summary>
    protected void ShowFigureOf(PRankRole who) =>
        stage.ShowRole(who.job, who.weapon, who.fashion, who.wing, who.weaponStar, pose: new(who.wing == 0 ? 0 : WingedScale));

    /// <summary>
    /// An entry without a role gives a blank PRankRole instead of null, so callers can read its
    /// fields unchecked.
    /// </summary>
    private static PRankRole WhoOf(PRank entry) => entry.role.FirstOrDefault() ?? new();

    private static void LookAt(PRank entry)
    {
        OtherInfoView.Instance.OpenView(WhoOf(entry).userid);
        TopListView.Instance.CloseView();
    }

    private void Forget()
    {
        currentPRank = null;
        ownPlace.Text = "";
        rows.Clear();
    }

    private void FillRow(ListRow row, PRank entry)
    {
        var who = WhoOf(entry);
        var isMine = who.userid == MeVo.instance.Id;
        var ink = isMine ? ColorConst.Color1_color : ColorConst.Color4_color;
        row.Place(row.Index + 1, medal: "background");
        row.Get<Label>("num").Color = ink;
        if (isMine) row.Icon("bg", "diban07"); else row.Stripe();
        Write(row, "name", $"[u]{Verbatim(who.name)}[-]", ink);
        FitToText(row.Get<Label>("name"));
        Fill(row, entry, who, ink);
        row.OnClick(() => Select(row.Index, entry));
        row.OnClick("name", () => LookAt(entry));
    }

    /// <summary>Beside the name a click chooses the row.</summary>
    private static void FitToText(Label name)
    {
        // The click box shrinks to the printed width: with a left edge at -60 and a width of 40,
        // its centre lies at -40.
        var (box, width) = (name.Get<BoxCollider>()!, name.PrintedSize.X);
        box.Size = box.Size with { X = width };
        box.Center = box.Center with { X = name.LocalArea.X + width / 2 };
    }

    private void Select(int index, PRank entry)
    {
        // Marked before the early return, so that a click on the entry already chosen still sets
        // the mark.
        rows.Selected = index;
        if (entry == currentPRank && type != RankMode.SPELLBOOK) return;
        currentPRank = entry;
        // Cleared first because ShowDetails may find no table row and show nothing; the previous
        // entry's model would then stay.
        stage.Clear();
        ShowDetails(entry, WhoOf(entry));
    }
}
