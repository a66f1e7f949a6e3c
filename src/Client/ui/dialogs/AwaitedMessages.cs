namespace com.game.module.Waiting;

public static class AwaitedMessages
{
    /// <summary>Reads a message that the player may have been waiting for, and ends the wait.</summary>
    public static T ReadAwaited<T>(this INetData data) where T : IReadable, new()
    {
        WaitingView.Instance.CloseView();
        return data.Read<T>();
    }
}
