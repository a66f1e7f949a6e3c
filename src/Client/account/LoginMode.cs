namespace com.game.manager;

/// <summary>What is known of the account, the chosen server and its role list.</summary>
public sealed partial class LoginMode : BaseMode<LoginMode>, ISurvivesRelogin
{
    /// <summary>The server's time zone: hours before UTC, or from 13 on, 12 more than the hours behind it.</summary>
    public byte Time_zone { get; set; }
}
