namespace com.game.module.Melee;

/// <summary>The panel of a fight of all against all: the player's record, the seconds until getting up, and mana that trickles back.</summary>
public abstract partial class BrawlPanel<T> : BattlePanel<T> where T : BrawlPanel<T>, new()
{
    private const float BannerSeconds = 2, TrickleSeconds = 5;
    private const uint Trickle = 40;

    [Child("revive/btn_quit")] private Button cancelBtn;

    public CDType cdType => Countdown.cdType;

    protected abstract FightCountdown Countdown { get; }

    /// <summary>Where the labels of the piece "brawl-record" lie.</summary>
    protected abstract string RecordPath { get; }

    protected override TopArea TopArea => TopArea.Kept;

    public void Revive() => Countdown.Revive();

    /// <summary>That button now begins a countdown to leaving.</summary>
    public void SetObjects(Button btn_quit) => btn_quit.onClick = _ => Countdown.Quit();

    protected override void HandleAfterOpenView()
    {
        Countdown.Run(WhileOpen, cancelBtn);
        WhileOpen.Every(TrickleSeconds, GiveMana, first: 0);
    }

    protected static void Welcome(string key = "PVPLuanDouBattleView_200")
    {
        NoticeMode.Instance.ClearList();
        NoticeMode.Instance.AddNotice((int)NoticeType.Rumor, Word(key));
    }

    /// <summary>After a moment for the banner.</summary>
    protected void CountOut() => WhileOpen.After(BannerSeconds, Countdown.CountOut);

    protected void ShowRecord(byte fighters, uint score, string bonus, ushort kills, ushort assists, ushort deaths)
    {
        Write("lab_roleNum", "PVPLuanDouBattleView_900", fighters);
        Write("lab_currCount", "PVPLuanDouBattleView_1000", score);
        Write("lab_hurtAdd", "PVPLuanDouBattleView_1100", bonus);
        Write("lab_kill", "PVPLuanDouBattleView_1200", kills);
        Write("lab_assist", "PVPLuanDouBattleView_1300", assists);
        Write("lab_die", "PVPLuanDouBattleView_1400", deaths);
    }

    protected void Write(string label, string key, object value) => FindInChild<Label>(RecordPath + label)!.Text = Word(key) + value;

    private static void GiveMana()
    {
        var me = MeVo.instance;
        if (!me.isNouseMp()) me.CurMp = Math.Min(me.CurMp + Trickle, me.Mp);
    }
}
