namespace com.game.module.Community;

/// <summary>One message of a guest book.</summary>
[InTemplate(CommunityView.Template, "liuyan/list/gride/item")]
public sealed partial class LiuYanItem : ListRow
{
    private const int FaceSize = 20;

    [Child("age")] private Label labAge;
    [Child("sex")] private Label labSex;
    [Child("sex/Sprite")] private Sprite spSex;
    [Child("desc")] private Label labDesc;
    [Child("it")] private SceneObject headSprite;

    private PZoneMessage? shown;

    internal static void ShowWords(Label label, PZoneMessage zone, int faceSize)
    {
        label.Text = zone.replyName == "" ? Verbatim(zone.message) : Word("CommunityLiuYanView_400", Verbatim(zone.replyName), Verbatim(zone.message));
        ChatView.ShowEmotion(label, faceSize);
    }

    /// <param name="isMy">The page is the player's, who may delete.</param>
    /// <param name="showRm">With one click instead of two.</param>
    public void SetData(PZoneMessage zone, bool isMy, bool showRm)
    {
        Stripe();
        Text("name", Verbatim(zone.name));
        Text("time", TimeUtil.GetTimeYyyymmddHhmm(zone.time));
        labAge.Object.SetActive(zone.roleId != 0);
        CommunityView.SetBirthday(labAge, zone.birthday);
        Profile.ShowSex(labSex, spSex, zone.sex);
        ShowWords(labDesc, zone, FaceSize);
        HeadSpriteIcon.On(headSprite).SetInfo(zone.roleId, zone.job, zone.customIcon, isRect: true);

        Show("btn", isMy && !showRm);
        Show("rm", isMy && showRm);
        if (zone != shown) Show("btn_del", false);
        shown = zone;
        OnClick(() => CommunityLiuYanView.Instance.OnReplyZone(zone));
        OnClick("btn", () => Show("btn_del", true));
        OnClick("btn_del/bg", () => Show("btn_del", false));
        OnClick("rm", Delete);
        OnClick("btn_del", Delete);

        void Delete()
        {
            Show("btn_del", false);
            CommunityControl.Instance.DelMessage(zone.id);
        }
    }
}
