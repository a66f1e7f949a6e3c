namespace com.game.module.Siege;

/// <summary>The player's guild is called to the walls.</summary>
internal sealed class SiegeNotice() : NoticeButton(Notice.siegeTips)
{
    private static SiegeMode Mode => SiegeMode.Instance;

    protected override bool IsWanted => Mode.Tips;

    protected override void Open() => Lifetimes.Map.Ask(new(Word("SiegeMode_100", Word(Mode.gongorshou == 1 ? "SiegeMode_300" : "SiegeMode_200")))
    {
        Yes = Join, YesWord = Word("SiegeMode_400"), Other = Mode.ForgetCall,
    }).While(static () => Mode.Tips);

    private static void Join()
    {
        if (MeVo.instance.guildId == 0) MessageManager.Show(Word("MainBottomView_400"));
        else if (Mode.state is SiegeMode.Muster or SiegeMode.Storm) SiegeReadyView.Instance.OpenView();
        else
        {
            SiegeView.Instance.OpenView();
            Mode.ForgetCall();
        }
    }
}
