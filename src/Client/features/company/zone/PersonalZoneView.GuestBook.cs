namespace com.game.module.Zone;

// The guest book: read a page at a time, written into with emoticons, and tidied by its owner.
public sealed partial class PersonalZoneView
{
    public enum ManagerMode { Normal, Manager }

    private const int RowsInSight = 3;

    [Child("messages/grid")] private RowList gridMsg;
    [Child("messageInput")] private SceneObject goMsgInput;
    [Child("messageInput/input")] private TextInput inputMsg;
    [Child("bq")] private SceneObject goFace;
    [Child("I/btnManager")] private Button btnManager;

    private ManagerMode mode;

    private void InitGuestBook()
    {
        OnClick("I/btnMessage", showInputMsg);
        OnClick("Other/btnMessage", showInputMsg);
        OnClick("I/btnManager", () => setMode(mode == ManagerMode.Normal ? ManagerMode.Manager : ManagerMode.Normal));
        OnClick("messageInput/btnFace", () => goFace.SetActive(true));
        OnClick("messageInput/btnMessage", onBtnMsg);
        OnClick("messageInput/btnReturn", () =>
        {
            resetWho();
            UpdateAvatar();
        });
        Emoticons.Offer(goFace, face =>
        {
            var text = $"{inputMsg.Text}/{face.Name}";
            if (inputMsg.MaxLength == 0 || text.Length <= inputMsg.MaxLength) inputMsg.Text = text;
            goFace.SetActive(false);
        });
    }

    private void showInputMsg()
    {
        if (zoneInfoMsg?.messageSetting == 1 && !IsOwn && !IsFriend)
        {
            MessageManager.Show(Word("PersonalZoneView_700"));
            return;
        }
        goI.SetActive(false);
        goOther.SetActive(false);
        goMsgInput.SetActive(true);
    }

    private void onBtnMsg()
    {
        if (inputMsg.Text == "") return;
        Control.Msg(roleId, ChatView.FilterContent(inputMsg.Text));
        inputMsg.Text = "";
    }

    private void updateMsg()
    {
        isMsgGet = true;
        setVisible();
        setMode(ManagerMode.Normal);
    }

    private void setMode(ManagerMode wanted)
    {
        mode = wanted;
        btnManager.label!.Text = Word(mode == ManagerMode.Manager ? "PersonalZoneView_300" : "PersonalZoneView_200");
        gridMsg.Show(Mode.listMsg, (MsgItem row, PZoneMessage message) =>
        {
            row.SetInfo(message);
            row.SetMode(mode == ManagerMode.Manager ? MsgItem.Mode.Del : MsgItem.Mode.Normal);
        }, more: Mode.page < Mode.pageSum ? getNextMsg : null);
    }

    private void delMsg()
    {
        setMode(mode);
        if (gridMsg.Count <= RowsInSight) gridMsg.ScrollToStartIfNew();
    }

    private void getNextMsg() => Control.GetMsg(roleId, (byte)(Mode.page + 1));
}
