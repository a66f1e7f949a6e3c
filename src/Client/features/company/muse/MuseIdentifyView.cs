namespace com.game.module.Muse;

/// <summary>Where a player applies to be a muse and, once that is granted, founds her group.</summary>
public sealed partial class MuseIdentifyView : MusePage<MuseIdentifyView>
{
    [Child] private Button btn_apply;
    [Child("leftInfo/btn_addPhoto")] private Button btn_addPhoto;
    [Child("leftInfo/copy")] private Button btn_copyID;
    [Child("rightInfo/QQ/copy")] private Button btn_copyQQ;
    [Child("rightInfo/weChat/copy")] private Button btn_copyWX;
    [Child("leftInfo/name")] private Label lab_name;
    [Child("leftInfo/ID")] private Label lab_ID;
    [Child("rightInfo/QQ")] private Label lab_QQ;
    [Child("rightInfo/weChat")] private Label lab_WX;
    [Child("leftInfo/photo/isSet")] private SceneObject isSet;
    [Child("leftInfo/photo/MyPhoto")] private SceneObject photo;
    [Child("grid/{0}", 4)] private ItemContainer[] rewards;

    public override string url => "UI/Muse/MuseIdentifyView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;

    private static bool isHaveAvatar => !string.IsNullOrEmpty(Me.custom_icon);

    public void ShowState()
    {
        if (!isInited) return;
        if (Mode.museState == MuseMode.Pending || Mode.isApply) Offer("MuseIdentifyView_300", null);
        else if (Mode.museState == MuseMode.Granted) Offer("MuseIdentifyView_400", Found);
        else if (Mode.museState == MuseMode.NotApplied) Offer("MuseIdentifyView_500", Apply);
    }

    protected override void Init()
    {
        btn_addPhoto.onClick = static _ =>
        {
            if (RoleMode.CheckMayUpload()) AvatarSelectView.Instance.OpenView();
        };
        foreach (var (button, label) in new[] { (btn_copyID, lab_ID), (btn_copyQQ, lab_QQ), (btn_copyWX, lab_WX) }) button.onClick = _ => Copy(label.Text);
    }

    protected override void Fill()
    {
        lab_ID.Text = $"{Me.Id}";
        lab_name.Text = Verbatim(Me.Name);
        ShowState();
        foreach (var (index, slot) in rewards.Index()) ShowPrize(slot, Mode.musePassReward.ElementAtOrDefault(index));
        ShowPhoto();
    }

    private static void Copy(string text)
    {
        AppNet.main.CopyToClickboard(text);
        MessageManager.Show(Word("MuseIdentifyView_200"));
    }

    private void ShowPhoto()
    {
        isSet.SetActive(!isHaveAvatar);
        btn_addPhoto.SetActive(!isHaveAvatar);
        photo.SetActive(isHaveAvatar);
        if (isHaveAvatar) ShowFace(photo, Me.Id, Me.job, Me.custom_icon);
    }

    /// <param name="deed">None while the player can only wait.</param>
    private void Offer(string caption, Action? deed)
    {
        btn_apply.label!.Text = Word(caption);
        btn_apply.background!.SpriteName = deed == null ? "anniu10" : "anniu1";
        btn_apply.Get<BoxCollider>()!.Enabled = deed != null;
        btn_apply.onClick = _ => deed?.Invoke();
    }

    private void Apply()
    {
        if (!isHaveAvatar)
        {
            MessageManager.Show(Word("MuseIdentifyView_600"));
            return;
        }
        Mode.ApplyMuse();
        Mode.isApply = true;
        Offer("MuseIdentifyView_100", null);
    }

    private void Found()
    {
        Mode.CreatKnight();
        CloseView();
        MuseView.Existing?.CloseView();
        Mode.RefreshState();
    }
}
