using com.game;

namespace Lanternvale.Tests.Framework;

/// <summary>A connection on which nobody signs in: all that is sent is the test's own.</summary>
internal sealed class Unsigned : ISignInLink
{
    public bool IsWaitingForServer => false;
    public bool IsKicked => false;
    public bool IsServerSilent => false;
    public void Begin() { }
    public void KeepAlive() { }
    public void AskWhyClosed(Action<string?> answer) => answer(null);
}
