namespace com.game.module.Recharge;

[Unbuilt]
public sealed partial class RechangeAddMode : BaseMode<RechangeAddMode>
{
    public const int UPDATENEW_INFO = 2;
    public int isGetFirstPay { get; set; }
}
