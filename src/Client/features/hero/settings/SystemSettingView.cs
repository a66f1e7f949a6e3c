using com.game.module.Love;

namespace com.game.module.SystemSetting;

/// <summary>The page of the system, on its tab of the settings window. What belongs to the account is in the other part of the class.</summary>
[InTemplate("UI/SystemSetting/SystemSettingNewView.assetbundle", "window")]
public sealed partial class SystemSettingView : BaseView<SystemSettingView>
{
    private const uint Music = 50, Effects = 70;

    [Child("window/chkMusic")] private Toggle togMusic;
    [Child("window/chkAudio")] private Toggle togAudio;
    [Child("window/chkPlayer")] private Toggle togPlayer;
    [Child("window/ckbOpenChat")] private Toggle togChat;
    [Child("window/ckbFlowers")] private Toggle togFlowers;
    [Child("window/ckbWorldVoice")] private Toggle togVWorld;
    [Child("window/ckbGuildVoice")] private Toggle togVGuild;
    [Child("window/ckbTeamVoice")] private Toggle togVTeam;
    [Child("window/ckbPrivateVoice")] private Toggle togVPrivate;
    [Child("window/ckbQuality_0")] private Toggle togQuality0;
    [Child("window/ckbQuality_1")] private Toggle togQuality1;
    [Child("window/ckbFriLimit")] private Toggle togFriLimit;
    [Child("window/txt_userId")] private Label labAccid;
    [Child("window/txt_version")] private Label labVersion;
    [Child("push")] private SceneObject objPush;

    private PushSettings push;

    private static SystemSettingMode Mode => SystemSettingMode.Instance;

    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override bool IsShowMoney => true;

    protected override void Init()
    {
        togMusic.OnChange.Add(() => Mode.SceneVolumn = togMusic.Value ? Music : 0);
        togAudio.OnChange.Add(() => Mode.EffectVolumn = togAudio.Value ? Effects : 0);
        togPlayer.OnChange.Add(() => Mode.HidePlayer = !togPlayer.Value);
        togChat.OnChange.Add(() => Mode.HideMainViewChat = !togChat.Value);
        togFlowers.OnChange.Add(() => Mode.FlowerEffectvalue = !togFlowers.Value);
        togVWorld.OnChange.Add(() => Mode.WorldVoice = togVWorld.Value);
        togVGuild.OnChange.Add(() => Mode.GuildVoice = togVGuild.Value);
        togVTeam.OnChange.Add(() => Mode.TeamVoice = togVTeam.Value);
        togVPrivate.OnChange.Add(() => Mode.PrivateVoice = togVPrivate.Value);
        togQuality0.OnChange.Add(() => { if (togQuality0.Value) Mode.GameQuality = SystemSettingMode.GAME_QUALITY_FILTER; });
        togQuality1.OnChange.Add(() => { if (togQuality1.Value) Mode.GameQuality = SystemSettingMode.GAME_QUALITY_GOOD; });
        ShowValues(); // before the toggles report their first state
        InitAccount();
        push = new(objPush);
    }

    protected override void HandleAfterOpenView()
    {
        Mode.RequestMy_instance();
        labAccid.Text = LanguageManager.GetWord("SystemSettingView.AccountId") + MeVo.instance.Id;
        labVersion.Text = LanguageManager.GetWord("SystemSettingView_100") + ClientUpdate.localVersionStr;
        ShowValues();
        WhileOpen.Ask<ZoneInfoMsg_76_1>(Module_76.write_76_1(MeVo.instance.Id), _ => togFriLimit.Value = LoveMode.Instance.IsFriLimit);
    }

    protected override void HandleBeforeCloseView()
    {
        if (togFriLimit.Value != LoveMode.Instance.IsFriLimit) LoveControl.Instance.SetFriLimit(togFriLimit.Value);
        Mode.SaveSystemSettingToLocal();
        FenXianView.Instance.CloseView();
        CheckCommitPush();
    }

    /// <summary>For the push switches, which a template may show on a page of their own.</summary>
    public void SetPushToggles() => push.SetPushToggles();

    public void CheckCommitPush() => push.Commit();

    public static string GetPushDeviceId() => PushSettings.DeviceId;

    private void ShowValues()
    {
        togMusic.Value = Mode.SceneVolumn != 0;
        togAudio.Value = Mode.EffectVolumn != 0;
        togPlayer.Value = !Mode.HidePlayer;
        togChat.Value = !Mode.HideMainViewChat;
        togFlowers.Value = !Mode.FlowerEffectvalue;
        togVWorld.Value = Mode.WorldVoice;
        togVGuild.Value = Mode.GuildVoice;
        togVTeam.Value = Mode.TeamVoice;
        togVPrivate.Value = Mode.PrivateVoice;
        togFriLimit.Value = LoveMode.Instance.IsFriLimit;
        var quality = Mode.GameQuality == SystemSettingMode.GAME_QUALITY_FILTER ? togQuality0 : togQuality1;
        quality.Value = true;
    }
}
