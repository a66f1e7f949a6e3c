/*
 * Shows itself by level, map and list length, and lights its glow when Length passes the
 * remembered lastLength. Tick rechecks this and Click puts the glow out, both storing the current
 * length.
 */
namespace com.game.module.Battle;

/// <summary>Opens the list of what the player could improve, and glows when that has grown since the last look.</summary>
internal sealed class BubbleButton(Button button) : SideButton(button)
{
    private const int FromLevel = 20, Empty = 1;

    private static readonly ButtonEffect.Look News = new("20007");

    private int lastLength;

    private static int Length => MainBottomView.Instance.length;

    public override void Open(Lifetime whileOpen)
    {
        ShowIfWanted();
        whileOpen.Listen(RoleMode.Instance, ShowIfWanted, RoleMode.PLAYER_UPGRADE_INFO);
    }

    private void ShowIfWanted() => Button.SetActive(MeVo.instance.Level >= FromLevel && !MapParser.Instance.IsMarryMap && Length != Empty);

    public override void Tick()
    {
        ShowIfWanted();
        // Compared before lastLength moves on: 3 to 4 lights the glow, 4 to 4 leaves it as it is,
        // and after a drop to 2 a 3 counts as growth again.
        if (Length > lastLength) Glow(true, News);
        lastLength = Length;
    }

    public override void Click()
    {
        MainBottomView.Instance.OpenQiPao();
        lastLength = Length;
        Glow(false, News);
        MainTopRightView.Instance.resetWelfare();
    }
}
