/*
 * Draws chat lines into reused scene objects in three forms: the short line of setChatItem, the
 * full one of setChatItem2 and the private one of setChatPrivateItem. The two larger forms write
 * the words first, then measure them, size the bubble from that and return the height the row
 * needs. ShowSender fills the head of a full line, and setSountItem serves all three forms with
 * the button of a spoken line. What a row does not need must be hidden or emptied, or it would
 * stay from the line drawn there before.
 */
using System.Numerics;

namespace com.game.module.Chat;

// Drawing a line. The objects are used again and again, so each drawer sets all that any line may have changed.
public sealed partial class ChatMode
{
    /// <summary>
    /// Scrolling words get the width Endless, far beyond any bubble, instead of the usual one at
    /// which text is broken into lines.
    /// </summary>
    private const int Endless = 1000, WidestBubble = 324;

    /// <summary>The names of the emoticons, such as "001"; the number of frames of each, by "bq001".</summary>
    public readonly Dictionary<string, bool> emoDic = [];
    /// <summary>
    /// Its keys carry the prefix that those of emoDic lack, so a name from one does not fit the
    /// other as it is.
    /// </summary>
    public readonly Dictionary<string, int> emotionFrameDic = [];

    /// <summary>
    /// The order of the cases matters: the faction's channel keeps its own label even for a system
    /// line, while a system line on any other channel is labelled as a notice. A player's line on a
    /// channel not named here, such as Other1, gets an empty label.
    /// </summary>
    public static string GetChannalLangue(bool isSystemNotice, byte chatType, bool addBrackets)
    {
        var (key, colour) = (ChatType)chatType switch
        {
            ChatType.TeamSiLiao => ("ChatMode_1300", "BA00FF"),
            _ when isSystemNotice => ("ChatView.SysNotice", "FF9731"),
            ChatType.World => ("ChatView.zonghe", "FCFF00"),
            ChatType.Guild => ("ChatView.zhenying", "9CFF00"),
            ChatType.Team => ("ChatView.team", "3140FF"),
            ChatType.LaBa => ("ChatMode_500", "FCFF00"),
            ChatType.SiLiao => ("ChatView.siliao", "BA00FF"),
            _ => default,
        };
        return key == null ? "" : addBrackets ? $"[{colour}][{Word(key)}][-]" : $"[{colour}]{Word(key)}[-]";
    }

    /// <summary>
    /// Judged by the laid-out height, so the text must be set before: with a font of 20, a label 40
    /// high counts as two lines.
    /// </summary>
    public static bool isMutiline(Label label) => label.Height >= 2 * label.FontSize;

    /// <summary>An offer that is over is no longer advertised.</summary>
    public static string WithoutPastOffer(string text) =>
        text.Contains(Shieldingwords1) && ActivityMode.Instance.isGetHundred ? text.Replace(Word("ChatMode_1100"), "") : text;

    /// <summary>A line in short: channel, name and words in the one label "content".</summary>
    public void setChatItem(SceneObject row, ChatVo line)
    {
        const int faceSize = 20;
        var label = row.Get<Label>("content")!;
        // The head is put together completely before the words, because its measured width tells
        // where the sound button goes.
        var head = GetChannalLangue(line.IsSystem, line.chatType, true) + " ";
        if (RoleMode.Instance.isZdy(line.senderId)) head += ColorUtils.GetColorText("[dc36ff]", Word("ChatMode_1000"));
        if (line is { roll: 0, IsSystem: false, senderVip: > 0 }) head += UIUtils.GetVipString(line.senderVip, false) + " ";
        // A throw is followed by a space instead of a colon, as its text is a sentence about the
        // thrower and not something said.
        if (line.senderName != "") head += $"[29f2ff]{(line.IsMine ? Verbatim(line.senderName) : $"[{Verbatim(line.senderName)}]")}[-]{(line.roll > 0 ? " " : "：")}";
        setSountItem(row, line.sound, line.soundLen, label.Measure(head).X, line.IsMine, false);
        // The spaces leave room for the small sound sign that was just placed behind the name.
        var words = line.soundLen > 0 ? "     " + line.content : line.content;
        label.Text = head + (line.roll > 0 ? Thrown(line) : $"[{(line.Channel == ChatType.LaBa ? "FED600" : "FFFFFF")}]{words}[-]");
        ChatView.ShowEmotion(label, faceSize);
    }

    /// <summary>Fills the piece "chat-line", and tells how much height it needs.</summary>
    /// <param name="autoSize">False leaves the portrait away and the bubble as it is, for scripts that place them.</param>
    public int setChatItem2(SceneObject row, ChatVo line, bool autoSize = true)
    {
        const int systemWidth = 420, systemGap = 20, headHeight = 40;
        var words = new BubbleWords(row, line.chatBubble);
        var decoration = DecorationOf(line);
        // Rainbow words are painted letter by letter, so they must come without colour tags; a
        // throw therefore uses a wording of its own with the bare number.
        var text = decoration != TextDecoration.Rainbow ? WithoutPastOffer($"[5b3818]{(line.roll > 0 ? Thrown(line) : line.content)}[-]")
            : line.roll > 0 ? Word("ChatMode_1200") + line.roll
            : line.content;
        // A spoken line writes an empty text, which clears the words that a reused row may still
        // hold.
        words.Write(line.soundLen > 0 ? "" : text, decoration == TextDecoration.Scrolling ? Endless : line.IsSystem ? systemWidth : words.UsualWidth);
        ShowSender(row, line);
        setSountItem(row, line.sound, line.soundLen, 0, line.IsMine, false);
        words.Label.Transform.Parent!.LocalPosition = line.IsSystem ? new(44, -8, 0) : new(words.Worn == null ? 78 : 94, -42, 0);
        // This way out comes before the bubble is shown, sized or decorated, so the height is
        // reckoned from the label alone.
        if (!autoSize)
        {
            row.Find("photo")!.SetActive(false);
            return words.Label.Height + (line.IsSystem ? systemGap : headHeight);
        }
        words.Bubble.Object.SetActive(!line.IsSystem && line.soundLen == 0);
        // The 0 takes away the ornament that an earlier line may have left on this row.
        words.Bubble.SetBubblesIcon(words.Worn?.resource_id ?? 0);
        (words.Bubble.Width, words.Bubble.Height) = BubbleSize(words.Label, words.Worn != null);
        words.Decorate(decoration, line.soundLen > 0);
        // A plain bubble of one line is 50 high and needs 90 with the head above it. A system line
        // has neither, so only its label and the gap count.
        return line.IsSystem ? words.Label.Height + systemGap : words.Bubble.Height + headHeight;
    }

    /// <summary>Fills the piece "talk-bubble", and tells how much height it needs.</summary>
    public int setChatPrivateItem(SceneObject row, PrivChatRecord record)
    {
        const int widest = 340, lowest = 44, ends = 20, between = 14;
        var words = new BubbleWords(row, record.chatBubble);
        var isSpoken = record.soundLen > 0;
        var decoration = (TextDecoration)record.chatBeautifyTime;
        if (words.Worn is { } worn) words.Bubble.SetBubblesIcon(worn.resource_id);
        words.Write(isSpoken ? "" : decoration == TextDecoration.Rainbow ? record.content : $"[5b3818]{record.content}[-]",
            decoration == TextDecoration.Scrolling ? Endless : words.UsualWidth);
        // For a spoken record the content is the key of the clip, not words, which is why it is
        // written as empty text above and passed on here.
        setSountItem(row, record.content, record.soundLen, 0, record.isSelf, true);
        var (size, side) = (words.Label.PrintedSize, words.Worn == null ? 14 : 36);
        if (decoration != TextDecoration.Scrolling) words.Label.Width = (int)size.X + 2; // its ink is chosen for what lies under its middle
        words.Bubble.Object.SetActive(!isSpoken);
        // The margin counts on both sides: plain words 100 wide give 128, and words 400 wide are
        // held at 340. The height works the other way, with a least value: 20 gives 44 and not 40.
        words.Bubble.Width = Math.Min((int)size.X + 2 * side, widest);
        words.Bubble.Height = Math.Max((int)size.Y + ends, lowest);
        // The player's own bubble reaches to the left, so its words begin a whole bubble further
        // back: with a side of 14 and a width of 128 they move by -114, those of the other by 14.
        words.Label.Transform.Parent!.LocalPosition += new Vector3(record.isSelf ? side - words.Bubble.Width : side, 0, 0);
        if (!isSpoken) words.Decorate(decoration, false);
        return words.Bubble.Height + between;
    }

    private static string Thrown(ChatVo line) => Word("ChatMode_800", $"[09C600]{line.roll}[-]");

    /// <summary>A link would not survive being painted letter by letter.</summary>
    private static TextDecoration DecorationOf(ChatVo line) => (TextDecoration)line.chatBeautifyTime switch
    {
        _ when line.IsSystem || line.Channel == ChatType.System => TextDecoration.None,
        TextDecoration.Rainbow when line.isSpecial || line.content.Contains(ChatConstant.LinkStart) => TextDecoration.None,
        var bought => bought,
    };

    /// <summary>
    /// Needs the label with its final text. Several lines take the label's set width, because the
    /// text fills it; a single line takes the printed width, so that short words get a short
    /// bubble. For one plain line, 100 gives 195 and 300 would give 335, but is held at 324.
    /// </summary>
    private static (int Width, int Height) BubbleSize(Label label, bool hasOrnaments)
    {
        var (width, height) = ((int)label.PrintedSize.X, (int)label.PrintedSize.Y);
        return (hasOrnaments, isMutiline(label)) switch
        {
            (true, true) => (label.Width + 60, height + 32),
            (true, false) => (Math.Clamp(width + 60, 160, WidestBubble), 50),
            (false, true) => (Math.Min(label.Width + 24, WidestBubble), height + 32),
            (false, false) => (Math.Min(Math.Max(160, width) + 35, WidestBubble), 50),
        };
    }

    private static void ShowSender(SceneObject row, ChatVo line)
    {
        const int gap = 4;
        var (head, photo) = (row.Find("head")!, row.Find("photo")!);
        row.Find("systemicon")!.SetActive(line.IsSystem);
        head.SetActive(!line.IsSystem);
        photo.SetActive(!line.IsSystem);
        // The head and the photo are hidden by now, so a system line needs none of what follows.
        if (line.IsSystem) return;
        FramedHead.Show(photo, line.senderId, line.senderJob, line.senderCustomIcon, line.photoFrame);
        var name = head.Get<Label>("name")!;
        name.Text = Verbatim(line.senderName);
        UIUtils.SetVipSprite(head.Get<Sprite>("vip"), line.senderVip);
        // Any camp but 1 gets the second picture here, which does no harm: the badge is shown for
        // camps 1 and 2 only.
        head.Get<Sprite>("camp")!.SpriteName = line.camp == 1 ? "LT_tangpai" : "LT_yanpai";
        // From here x is where the next badge begins, and each shown badge moves it on. The order
        // of the calls is therefore the order on the screen.
        var x = name.Transform.LocalPosition.X + name.PrintedSize.X + gap;
        Badge("vip", line.senderVip > 0);
        Badge("zdy", RoleMode.Instance.isZdy(line.senderId));
        Badge("muse", line.musetype == 1);
        Badge("camp", line.camp is 1 or 2);
        Badge("laba", line.Channel == ChatType.LaBa);

        // A hidden badge takes no room, so the later ones close up. From x = 64, a badge 30 wide
        // has its middle at 79, and the next one begins at 98.
        void Badge(string path, bool isWorn)
        {
            var badge = head.Get<Widget>(path)!;
            badge.Object.SetActive(isWorn);
            if (!isWorn) return;
            badge.Transform.LocalPosition = badge.Transform.LocalPosition with { X = x + badge.Width / 2f };
            x += badge.Width + gap;
        }
    }

    /// <summary>The button of a spoken line grows with the clip. In a line in short it is only a small sign, after the name.</summary>
    private void setSountItem(SceneObject row, string? key, byte seconds, float posX, bool isSelf, bool isPrivChat)
    {
        if (row.Get<Button>("btn_sound") is not { } button) return;
        button.SetActive(seconds > 0);
        if (seconds == 0) return;
        // Whether this mark exists tells the two kinds of button apart: the short line's sign has
        // none and is only moved into place.
        var unheard = button.Object.Find("tag_read");
        var playing = button.Object.Get<AlphaTween>("tips");
        // The handler is assigned and not added, so a reused row plays its present clip and no
        // earlier one.
        button.onClick = _ =>
        {
            unheard?.SetActive(false);
            GetSound(button, key, true, playing);
        };
        if (unheard == null)
        {
            button.Transform.LocalPosition = button.Transform.LocalPosition with { X = row.Find("content")!.Transform.LocalPosition.X + posX + 8 };
            return;
        }
        var ground = button.Object.Get<Sprite>("background")!;
        // Up to 3 seconds give 80 and from 9 on 120. Between them whole-number division applies: 4
        // seconds give 86 and 8 give 113.
        ground.Width = seconds < 4 ? 80 : seconds > 8 ? 120 : 80 + (seconds - 3) * 40 / 6;
        button.Object.Get<Label>("label_time")!.Text = seconds + Word("ChatMode_600");
        // The mark stays away from the player's own clips and from those already asked for.
        unheard.SetActive(!isSelf && !HasAskedFor(key));
        // The button is placed by its middle, half its width from the bubble's edge: to the left
        // for the player's own words in a private talk, to the right otherwise.
        var side = isPrivChat && isSelf ? -1 : 1;
        button.Transform.LocalPosition = button.Transform.LocalPosition with { X = row.Find("bg")!.Transform.LocalPosition.X + side * ground.Width / 2 };
        // Measured from the button's middle, this is 20 inside its left end, and the mark below is
        // 7 inside its right end: -20 and 33 for a width of 80.
        playing!.Transform.LocalPosition = playing.Transform.LocalPosition with { X = 20 - ground.Width / 2 };
        unheard.Transform.LocalPosition = unheard.Transform.LocalPosition with { X = ground.Width / 2 - 7 };
    }
}
