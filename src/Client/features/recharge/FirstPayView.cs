namespace com.game.module.Recharge;

/// <summary>The gift for the first purchase.</summary>
[Unbuilt]
public sealed partial class FirstPayView : BaseView<FirstPayView>
{
    public static uint wingId { get; set; }
}
