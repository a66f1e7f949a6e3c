using com.game;

namespace Lanternvale.Tests.Account;

/// <summary>The game's own sign-in, which gives no link up: seconds pass faster here than on the network.</summary>
internal sealed class Unhurried(ISignInLink usual) : ISignInLink
{
    public bool IsWaitingForServer => false;
    public bool IsServerSilent => false;
    public bool IsKicked => usual.IsKicked;
    public void Begin() => usual.Begin();
    public void KeepAlive() => usual.KeepAlive();
    public void AskWhyClosed(Action<string?> answer) => usual.AskWhyClosed(answer);
}
