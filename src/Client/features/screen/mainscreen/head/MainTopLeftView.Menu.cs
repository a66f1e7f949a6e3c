namespace com.game.module.main;

// The menu on another player's head. Its questions keep the player of the click, whoever is the target when they are answered.
public sealed partial class MainTopLeftView
{
    [Child("btn_Otherhead/tanchuang")] private SceneObject tanchuang;
    [Child("btn_Otherhead/tanchuang/photo")] private SceneObject clickPhoto;
    [Child("btn_Otherhead/tanchuang/photo/lvl")] private Label labClickLvl;
    [Child("btn_Otherhead/tanchuang/photo/name")] private Label labClickName;
    [Child("btn_Otherhead/tanchuang/btn_pingbi")] private Button btn_block;
    [Child("btn_Otherhead/tanchuang/btn_pingbi/lab")] private Label labBlock;
    [Child("btn_Otherhead/tanchuang/btn_jubao")] private Button btn_report;
    [Child("btn_Otherhead/tanchuang/btn_fuzhi")] private Button btn_copy;
    [Child("btn_Otherhead/tanchuang/btn_close")] private Button btn_gn_close;

    private ulong menuSubject;

    public void OnOthersHeadClick(SceneObject? go) => setGNViewVisible(visible: true, isChatMsg: false);

    public void setGNViewVisible(bool visible, bool isChatMsg)
    {
        if (visible && PlayerInfo is { } player) ShowMenu(player);
        else CloseMenu();
    }

    public void RemoveBlock(ulong roleId) => WhileOpen.Ask(Word("ChatView_5700"), () => ChatMode.Instance.SendRemoveBlockPlayer(roleId, true));

    private void InitTarget()
    {
        btn_othershead!.Get<Button>()!.onClick = OnOthersHeadClick;
        btn_gn_close.onClick = _ => CloseMenu();
        btn_othershead.SetActive(false);
    }

    private void ShowMenu(PlayerVo player)
    {
        var (id, name) = (menuSubject = player.Id, player.Name ?? "");
        tanchuang.SetActive(true);
        HeadSpriteIcon.On(clickPhoto).SetInfo(id, player.job, player.custom_icon);
        labClickLvl.Text = labothersLevel.Text;
        labClickName.Text = Verbatim(name);
        PlayerActions.Bind(tanchuang, id, CloseMenu);

        var isBlocked = ChatMode.Instance.FindBlockListById(id) != null;
        labBlock.Text = GameConst.IsVantorTw ? Word(isBlocked ? "ChatView_8100" : "ChatView_8200") : Word(isBlocked ? "ChatView_5000" : "ChatView_5100");
        btn_block.onClick = _ =>
        {
            if (isBlocked) RemoveBlock(id); else Block(id, name);
            CloseMenu();
        };
        btn_report.onClick = _ => WhileOpen.Ask(Word("ChatView_5800", Verbatim(name)), () => ChatMode.Instance.SendReportPlayer(id, name), "", CloseMenu);
        btn_copy.onClick = _ =>
        {
            AppNet.main.CopyToClickboard(name);
            CloseMenu();
            MessageManager.Show(Word("ChatView_8300"));
        };
    }

    private void CloseMenu() => tanchuang.SetActive(false);

    private void Block(ulong id, string name) => WhileOpen.Ask(Word("ChatView_5600", Verbatim(name)), () => ChatMode.Instance.SendBlockPlayer(id, name, true));
}
