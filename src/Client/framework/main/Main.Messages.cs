namespace com.game;

// Messages: who hears which, and how many a frame.
public sealed partial class Main
{
    /// <summary>Players come into sight, and leave it.</summary>
    private static readonly uint Arrival = Code(4, 4), Departure = Code(4, 5);

    /// <summary>Heartbeat, players and paths in sight, skills in use: these wait for no queue.</summary>
    private static readonly HashSet<uint> ImmediateCodes = [Code(1, 0), Arrival, Code(4, 18), Code(13, 11)];

    /// <summary>With so many waiting to be handled, the next ones stay with the system, which lets the server wait.</summary>
    private const int MostWaiting = 1000;

    /// <summary>
    /// Bytes that wait in the system, a second's worth or two. With more the map's own pace does not hold, or a burst of messages in a
    /// dungeon would leave the player deaf for a minute.
    /// </summary>
    private const int Backlog = 1 << 11;

    private readonly Dictionary<uint, NetMsgCallback[]> handlerList = [];
    private readonly Queue<INetData> netDataList = [];

    /// <summary>How many queued messages a frame handles.</summary>
    public int gameCMDNum = 5;

    /// <summary>What the server has been asked and has not answered yet.</summary>
    public Replies Replies { get; } = new();

    /// <summary>Messages wait to be handled.</summary>
    public bool HasMessages => netDataList.Count > 0;

    int ISocketOwner.MessagesPerPoll(int bytesWaiting) =>
        Math.Min(bytesWaiting > Backlog ? int.MaxValue : MapControl.MessagesPerFrame, MostWaiting - netDataList.Count);

    /// <summary>The code of a message: one byte each for module and sub.</summary>
    public static uint Code(int module, int sub) => (uint)(module * 256 + sub);

    /// <summary>Adds a handler to a code; the same method of the same object is held once.</summary>
    public void addCMD(uint cmd, NetMsgCallback? callback)
    {
        if (callback == null) return;
        var handlers = handlerList.GetValueOrDefault(cmd, []);
        if (!handlers.Contains(callback)) handlerList[cmd] = [.. handlers, callback];
    }

    /// <summary>Drops every handler of the code.</summary>
    public void removeCMD(uint cmd) => handlerList.Remove(cmd);

    /// <summary>Takes a message from the socket.</summary>
    public void receiveNetMsg(INetData receiveData)
    {
        var cmd = receiveData.GetCMD();
        if (cmd == Arrival) HandOutDepartures();
        if (!ImmediateCodes.Contains(cmd)) netDataList.Enqueue(receiveData);
        else if (handlerList.TryGetValue(cmd, out var handlers)) Hand(receiveData, handlers[0]);
    }

    /// <summary>Hands out the oldest messages. One that nobody hears counts as well.</summary>
    public void doHandler()
    {
        for (var budget = gameCMDNum; budget > 0 && netDataList.TryDequeue(out var message); budget--)
        {
            var answer = Replies.To(message);
            foreach (var handler in handlerList.GetValueOrDefault(message.GetCMD(), [])) Hand(message, handler);
            if (answer != null) Hand(message, answer.Invoke);
        }
    }

    /// <summary>An arrival overtakes the queue. A departure that waits there would take the player who is back out again.</summary>
    private void HandOutDepartures()
    {
        for (var waiting = netDataList.Count; waiting > 0 && netDataList.TryDequeue(out var message); waiting--)
            if (message.GetCMD() != Departure) netDataList.Enqueue(message);
            else foreach (var handler in handlerList.GetValueOrDefault(Departure, [])) Hand(message, handler);
    }

    /// <summary>An error ends the handler alone: the rest of the frame goes on.</summary>
    private static void Hand(INetData message, NetMsgCallback handler)
    {
        try { handler(message); }
        catch (Exception error) { Log.Exception(error, $"message {message.GetCMD() >> 8}_{message.GetCMD() & 255}"); }
    }
}
