namespace com.game.module.main;

/// <summary>Gold, diamonds and bound diamonds: the piece "purses".</summary>
public static class Purses
{
    private const ulong ShortFrom = 1_000_000;

    public static void Show(SceneObject purses)
    {
        var me = MeVo.instance;
        purses.Get<Label>("huangjin/value")!.Text = me.gold < ShortFrom ? $"{me.gold}" : me.DiamStr;
        purses.Get<Label>("lingshi/value")!.Text = $"{me.diamond}";
        purses.Get<Label>("lingshi_bd/value")!.Text = $"{me.bindingDiamond}";
    }
}
