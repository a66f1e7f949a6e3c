using com.world.bases;

namespace com.game.Public.UICommon;

/// <summary>
/// Animates names: 1 goes through the colours, 2 scrolls, 3 lets colours run through the letters, 100 scrolls a long line of the chat.
/// The labels of players are known by role, so that a change of their effect finds them.
/// </summary>
public sealed partial class LabelColorAutoChangeUtils : Singleton<LabelColorAutoChangeUtils>
{
    private const byte ColorCycle = 1, Scrolling = 2, RunningColors = 3, ChatScrolling = 100;

    private static readonly Color[] colors =
        [Color.Bytes(0, 209, 36), Color.Bytes(16, 148, 233), Color.Bytes(218, 8, 243), Color.Bytes(255, 112, 0), Color.Bytes(255, 0, 0), Color.Bytes(251, 255, 80)];
    private static readonly string[] colorStr = ["[00D124]", "[1094E9]", "[DA08F3]", "[FF0870]", "[FF0000]", "[FBFF50]"];

    private readonly HashSet<Label> list = [];
    private readonly Dictionary<Label, string> nameColorChangeDic3 = [];

    /// <summary>The colours that the labels had before.</summary>
    private readonly Dictionary<Label, Color> dicRevert = [];
    private readonly Dictionary<ulong, Label> dicPlayerLabel = [];
    private Timer? ticking;
    private int index;
    private bool inited;

    public void Add(Label? label, ulong roleId, byte nameColorChange, string name)
    {
        if (label == null) return;
        dicPlayerLabel[roleId] = label;
        if (nameColorChange is ColorCycle or Scrolling or RunningColors) Add(label, nameColorChange, name: name);
    }

    /// <summary>Starts an effect on a label. All but the name is for lines of the chat, and tells of the bubble round them.</summary>
    /// <param name="x">The width of the bubble's room for text.</param>
    /// <param name="isMe">The player's own lines stand on the right.</param>
    /// <param name="isBubbles">The bubble has ornaments, which take more room.</param>
    public void Add(Label? label, byte nameColorChange, int x = 0, int y = 0, bool isMe = false, bool isBubbles = false, string name = "", bool isSoundLen = false)
    {
        if (label == null) return;
        if (!inited) MapMode.Instance.AddListener(DataUpdated);
        inited = true;
        dicRevert.TryAdd(label, label.Color);
        switch (nameColorChange)
        {
            case ColorCycle:
                list.Add(label);
                Tick();
                StopScrolling(label);
                break;
            case Scrolling: ScrollName(label); break;
            case ChatScrolling: ScrollChatLine(label, x, y, isMe, isBubbles, isSoundLen); break;
            case RunningColors:
                nameColorChangeDic3[label] = name;
                label.Color = ColorConst.WHITE_COLOR;
                Tick();
                break;
        }
    }

    /// <summary>The server tells that a player's effect has changed. Who has left and is only coming back gets it with the new label.</summary>
    public void Update(ulong roleId, byte nameColorChange, string name)
    {
        if (!dicPlayerLabel.TryGetValue(roleId, out var label) || !label.Exists) return;
        if (nameColorChange is ColorCycle or Scrolling or RunningColors) Add(label, nameColorChange, name: name);
        else Remove(label, nameColorChange);
    }

    public void RemoveById(ulong roleId, byte nameColorChange)
    {
        if (dicPlayerLabel.TryGetValue(roleId, out var label)) Remove(label, nameColorChange);
    }

    public void Remove(Label? label, byte nameColorChange)
    {
        if (label == null) return;
        if (nameColorChangeDic3.Remove(label, out var name) && label.Exists) label.Text = name;
        list.Remove(label);
        if (label.Exists) StopScrolling(label, isChat: nameColorChange == ChatScrolling);
        Revert(label);
        if (list.Count == 0 && nameColorChangeDic3.Count == 0) clear();
    }

    public void clear()
    {
        nameColorChangeDic3.Clear();
        revertColorAll();
        list.Clear();
        ticking?.Cancel();
        index = 0;
        if (inited) MapMode.Instance.RemoveListener(DataUpdated);
        inited = false;
    }

    /// <summary>Gives all labels that go through the colours their own one back.</summary>
    public void revertColorAll()
    {
        foreach (var label in list) Revert(label);
    }

    private void Revert(Label label)
    {
        if (dicRevert.Remove(label, out var color) && label.Exists) label.Color = color;
    }

    private void Tick()
    {
        if (ticking is not { IsPending: true }) ticking = Timers.Repeat(1, 1, 0, colorChange);
    }

    private void colorChange()
    {
        DropDestroyed();
        foreach (var label in list) label.Color = colors[index % colors.Length];
        foreach (var (label, name) in nameColorChangeDic3)
            label.Text = string.Concat(name.Select((letter, i) => $"{colorStr[(index + i) % colorStr.Length]}{letter}[-]"));
        index++;
    }

    /// <summary>Labels go with their panels, and nobody tells.</summary>
    private void DropDestroyed()
    {
        list.RemoveWhere(static label => label.IsDestroyed);
        foreach (var label in dicRevert.Keys.Where(static label => label.IsDestroyed).ToArray())
        {
            dicRevert.Remove(label);
            nameColorChangeDic3.Remove(label);
        }
    }

    /// <summary>On another map only the player's own name goes on.</summary>
    private void DataUpdated(object sender, int code)
    {
        if (sender is not MapMode || code != MapMode.CHANGE_MAP) return;
        var me = MeVo.instance;
        var own = list.FirstOrDefault(label => label.Exists && label.Text == me.Name);
        if (own == null)
        {
            clear();
            return;
        }
        list.Clear();
        nameColorChangeDic3.Clear();
        if (me.nameColorChange == ColorCycle) list.Add(own);
        if (me.nameColorChange == RunningColors) nameColorChangeDic3[own] = own.Text;
    }
}
