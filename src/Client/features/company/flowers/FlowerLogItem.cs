using System.Numerics;

namespace com.game.module.Flowers;

/// <summary>One gift in the log. A received one can be answered; a given one has no button, and its words take that room.</summary>
[InTemplate("UI/Flower/FlowerLogView.assetbundle", "list/grid/item")]
public sealed partial class FlowerLogItem : ListRow
{
    private static readonly Vector3 GiftShift = new(70, 0, 0), TimeShift = new(50, 0, 0);

    [Child("name")] private Label txtOne;
    [Child("num")] private Label txtTweo;
    [Child("time")] private Label txtThree;
    [Child("flower")] private Button flowerButton;

    private Vector3 point2, point3;

    public static string getFlowerName(byte type) => FlowerMode.getSysFlowerByType((FlowerType)type).name;

    public void SetItemInfo(PFlowerLog pflog)
    {
        var other = pflog.player;
        var isEggs = pflog.type == (byte)FlowerType.eggs;
        var wasGiven = FlowerMode.Instance.logType == (byte)LogType.giveFlower;
        var name = Verbatim(other.name);
        var gift = getFlowerName(pflog.type) + (pflog.num > 1 ? $" X {pflog.num}" : "");
        Icon("headicon", RoleMode.Instance.GetPlayerHeadSpriteName(other.job));
        Stripe();
        txtThree.Text = TimeUtil.GetElapesdTimeDesc(pflog.presentTime);
        (txtTweo.Transform.LocalPosition, txtThree.Transform.LocalPosition) = wasGiven ? (point2 + GiftShift, point3 + TimeShift) : (point2, point3);
        (txtOne.Text, txtTweo.Text) = (wasGiven, isEggs) switch
        {
            (true, true) => (Word("FlowerLogItem_300", ColorConst.YellowText(name)), gift),
            (true, false) => (Word("FlowerLogItem_100") + ColorConst.YellowText(name), gift),
            (false, true) => (ColorConst.YellowText("[u]" + name), Word("FlowerLogItem_400") + gift),
            (false, false) => (ColorConst.YellowText("[u]" + name), Word("FlowerLogItem_200") + gift + Word("FlowerLogItem_700")),
        };
        flowerButton.Object.SetActive(!wasGiven);
        flowerButton.label!.Text = Word(isEggs ? "FlowerLogItem_500" : "FlowerLogItem_600");
        OnClick("name", other.roleId == 0 ? null : () => OtherInfoView.Instance.OpenView(other.roleId));
        OnClick("flower", other.roleId == 0 ? null : () => FlowerView.Instance.OpenView(other.roleId));
    }

    protected override void Init()
    {
        point2 = txtTweo.Transform.LocalPosition;
        point3 = txtThree.Transform.LocalPosition;
    }
}
