namespace com.game.module.Role;

/// <summary>What one may know of another player.</summary>
public static partial class SeeOtherInfoAlert
{
    public static void OpenView(PlayerVo player) { }
}
