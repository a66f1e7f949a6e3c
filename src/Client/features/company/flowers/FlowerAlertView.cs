namespace com.game.module.Flowers;

/// <summary>Tells of one gift that has come, and offers to answer it.</summary>
public sealed partial class FlowerAlertView : WindowView<FlowerAlertView>
{
    public const byte OfFlowers = 1, OfEggs = 2;
    private const int Female = 2;

    [Child("name")] private Label txtName;
    [Child] private Label content;
    [Child] private Sprite picture;
    [Child] private Button btn_chat, btn_flower;

    private PFlowerRole data = new();

    public override string url => "UI/Flower/FlowerReceiveAlert.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    private static FlowerMode Mode => FlowerMode.Instance;

    /// <param name="requestdata">Asks for the next unread gift, and opens when it has come; otherwise shows the last one again.</param>
    public void OpenView(bool requestdata, byte type)
    {
        if (requestdata) FlowerControl.Instance.request6(type); else OpenView();
    }

    protected override void Init()
    {
        btn_chat.onClick = _ =>
        {
            ChatMode.Instance.TalkTo(data.roleId);
            CloseView();
        };
        btn_flower.onClick = _ =>
        {
            FlowerView.Instance.OpenView(data.roleId);
            CloseView();
        };
    }

    protected override void HandleAfterOpenView()
    {
        if (Mode.ReceiveFlowerMsg is { } gift) updateView(gift);
    }

    private void updateView(FlowerReadMsg_52_6 gift)
    {
        var item = FlowerMode.getSysFlowerByType((FlowerType)gift.type);
        var what = $"{ColorUtils.GetEquipColor(item.color, item.name)}×{gift.times}";
        var charm = $"[09C600]{Mode.getFlowerCharmValue(gift.type, true) * gift.times}[-]";
        var pronoun = Word(PlayerConst.getSexByJob((PlayerConst.PlayerJobConst)gift.sender.job) == Female ? "FlowerAlertView_100" : "FlowerAlertView_200");
        var time = TimeUtil.GetTimemmddHhmm(gift.presentTime);
        data = gift.sender;
        txtName.Text = Verbatim(gift.sender.name);
        picture.SpriteName = $"{item.icon}";
        (btn_flower.label!.Text, content.Text) = gift.type == (byte)FlowerType.eggs
            ? (Word("FlowerAlertView_700"), Word("FlowerAlertView_500", time, what) + Word("FlowerAlertView_600", charm, pronoun))
            : (Word("FlowerAlertView_800"), Word("FlowerAlertView_300", time, what) + Word("FlowerAlertView_400", charm, pronoun));
    }
}

internal sealed class FlowerNotice() : NoticeButton(Notice.flowerTips)
{
    protected override bool IsWanted => FlowerMode.Instance.ShowMainViewTips;

    protected override void Open() => FlowerAlertView.Instance.OpenView(true, FlowerAlertView.OfFlowers);
}

internal sealed class EggNotice() : NoticeButton(Notice.eggsTips)
{
    protected override bool IsWanted => FlowerMode.Instance.ShowMainViewEggTips;

    protected override void Open() => FlowerAlertView.Instance.OpenView(true, FlowerAlertView.OfEggs);
}
