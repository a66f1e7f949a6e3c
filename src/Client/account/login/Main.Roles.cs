namespace com.game;

// What the main object does for the sign-in once the server has let the player in.
public sealed partial class Main
{
    /// <summary>The player has settled on a role: a lost connection leads back to it without asking.</summary>
    [OfPlayer] public static bool hasSelectRole;

    /// <summary>Says who is there, and asks for the roles.</summary>
    public void DoRealLogin()
    {
        LoginMode.Instance.SendClientInfo();
        LoginMode.Instance.getRoleList();
    }
}
