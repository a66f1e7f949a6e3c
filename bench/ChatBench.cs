/*
 * Fills the chat of a client without a window and prints the time of one more line and the growth
 * of memory. Run opens the view first, then calls Flood twice with the timed lines between; both
 * go through Say, which hands a filled line to the chat control. The view and the stored lines are
 * shared by the steps, so their order decides what each figure contains.
 */
using com.game.module.Chat;
using Lanternvale.Engine;
using Lanternvale.Looks;

namespace Lanternvale.Bench;

/// <summary>The open chat window after 10,000 lines on all channels: what a further line costs with its frame, and what 10,000 more leave behind.</summary>
public static class ChatBench
{
    private const int Lines = 10_000, Runs = 200;

    private static readonly ChatType[] Channels = [ChatType.World, ChatType.Guild, ChatType.Team, ChatType.TeamSiLiao, ChatType.System];

    public static void Run()
    {
        Headless.Start(ContentBuilder.Content.Folder);
        LiveClient.Start();
        for (var i = 0; i < 60; i++) Frame();
        ChatView.Instance.OpenDefaultView(false);
        for (var i = 0; i < 60; i++) Frame();

        var before = Flood();
        // The last frame in Flood comes at number 9980 and the last World line at 9995, so the
        // line has to be found without a further frame.
        var newest = ChatMode.Instance.LinesOf(ChatType.World)[^1];
        if (ChatView.Instance.FindChild($"chat/TXT/{newest.id}") is not { ActiveInWorld: true }) throw new InvalidOperationException("the chat does not show its lines");
        Figure.Print("chat.line", Figure.BestOf(Runs, static () =>
        {
            Say(ChatType.World, 0);
            Frame();
        }), "ms");
        // The first flood is the baseline; the difference also spans the 200 lines of the timing
        // above.
        Figure.Print("chat.growth", (Flood() - before) / 1024.0, "KiB");
    }

    /// <returns>The bytes in use afterwards.</returns>
    private static long Flood()
    {
        for (var number = 0; number < Lines; number++)
        {
            // Five channels take turns, which gives each of them 2,000 lines in a flood.
            Say(Channels[number % Channels.Length], number);
            if (number % 20 == 0) Frame();
        }
        return GC.GetTotalMemory(forceFullCollection: true);
    }

    private static void Say(ChatType channel, int number)
    {
        var line = ChatVoFactory.GetChatVo();
        line.chatType = (byte)channel;
        // Fifty senders recur: number 52 comes from id 102, "Talker 2".
        line.senderId = (ulong)(100 + number % 50);
        line.senderName = $"Talker {number % 50}";
        line.senderJob = 1;
        line.content = $"That makes {number} moths /002";
        ChatControl.Instance.SendChatMsg(line);
    }

    private static void Frame()
    {
        App.Step();
        App.Draw();
    }
}
