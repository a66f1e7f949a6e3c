/*
 * Shows the standing on the totem field and passes on what the hero has collected. Opening clears
 * the notice line, starts the countdown tied to its button and sets a one-second tick that hands
 * in. Fill draws both lists from GuildBattleMode, and notices arrive as messages from that same
 * mode and are hidden again after a few seconds. The FightCountdown object holds the state behind
 * Revive, the quit button and cdType.
 */
namespace com.game.module.GuildWar;

/// <summary>On the field of the totems: who leads, and what has happened. It also hands in what the hero carries.</summary>
[InBattle(BattleNode.GuildPromotion), InTemplate(BattleView.Template, "BattleView/GuildPromotion")]
public sealed partial class GuildWarPromotion : BattlePanel<GuildWarPromotion>
{
    private const int Leaders = 3, NoticeSeconds = 5;

    [Child("l/{0}", Leaders)] private SceneObject[] lItems;
    [Child("r/{0}", Leaders)] private SceneObject[] rItems;
    [Child] private Label myTitle;
    [Child] private Label message;
    [Child("revive/btn_quit")] private Button cancelBtn;

    private readonly FightCountdown countdown = new();

    public CDType cdType => countdown.cdType;

    protected override bool IsItsMap => MapParser.Instance.IsGuildPromotionMap;
    protected override TopArea TopArea => TopArea.Kept;

    public override bool TryOpen(BattleView battle)
    {
        if (!IsItsMap) ReviveLine.Hide();
        return base.TryOpen(battle);
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen<string>(GuildBattleMode.Instance, GuildBattleMode.UPDATE_MESSAGE, ShowNotice);

    public void Revive() => countdown.Revive();

    /// <summary>That button now begins a countdown to leaving.</summary>
    public void SetObjects(Button btn_quit) => btn_quit.onClick = _ => countdown.Quit();

    protected override void HandleAfterOpenView()
    {
        HideNotice();
        countdown.Run(WhileOpen, cancelBtn);
        WhileOpen.Every(1, HandIn);
    }

    private static void HandIn()
    {
        // Sends only while something is carried, so the tick costs no message when Collect is
        // zero.
        if (MeVo.instance.Collect != 0) GuildBattleControl.Instance.GiveCollect();
    }

    protected override void Fill()
    {
        var mode = GuildBattleMode.Instance;
        // Only the first three fighters are searched, so a player who is fourth in the list gets
        // null here and the title line is hidden.
        var own = mode.Fighters.Take(Leaders).FirstOrDefault(static fighter => fighter.id == MeVo.instance.Id);
        Fill(lItems, mode.Totems?.ConvertAll(static totem => (totem.guildName, Word("GuildWarPromotion_200") + totem.hp)) ?? []);
        Fill(rItems, mode.Fighters.ConvertAll(static fighter => (fighter.name, $"{fighter.score}")));
        myTitle.Object.SetActive(own != null);
        if (own != null) myTitle.Text = Word("GuildWarPromotion_100", own.score, own.pos);
    }

    private void ShowNotice(string notice)
    {
        message.Text = notice;
        message.Object.SetActive(true);
        WhileOpen.After(NoticeSeconds, HideNotice);
    }

    private void HideNotice() => message.Object.SetActive(false);

    private static void Fill(SceneObject[] rows, List<(string Name, string Figure)> lines)
    {
        foreach (var (i, row) in rows.Index())
        {
            // Rows without a line are hidden and lines beyond the last row are not read: two
            // totems leave the third row dark, and of ten fighters three are shown.
            row.SetActive(i < lines.Count);
            if (i < lines.Count)
            {
                row.Get<Label>("name")!.Text = Verbatim(lines[i].Name);
                // Both lists use the label called hp: on the left it holds a totem's hp, on the
                // right a fighter's score.
                row.Get<Label>("hp")!.Text = lines[i].Figure;
            }
        }
    }
}
