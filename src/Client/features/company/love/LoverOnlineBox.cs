namespace com.game.module.Love;

/// <summary>Tells once a visit, for a few seconds, that the player's lover has signed in.</summary>
internal sealed class LoverOnlineBox() : NoticeBox("loveOnline")
{
    private const int Seconds = 10;

    private bool hadRemaindLoveOnline;

    protected internal override void Opened(Lifetime whileOpen) => whileOpen.Listen(MarryMode.Instance, Announce, MarryMode.UPDATE_LOVE_ONLINE);

    protected override void Go()
    {
        ChatMode.Instance.TalkTo(MeVo.instance.loveId);
        Hide();
    }

    private void Announce()
    {
        var me = MeVo.instance;
        if (!me.loveOnline) Hide();
        if (!me.loveOnline || hadRemaindLoveOnline) return;
        hadRemaindLoveOnline = true;
        Show(Word("MainBottomView_100", LoveMode.Instance.GetLoveCallName(me.loveState), $"[009CED]{Verbatim(me.loveName)}[-]"), Seconds);
    }
}
