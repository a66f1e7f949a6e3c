namespace com.game.module.Tips;

// The attributes, block by block. A block without lines is not shown.
public sealed partial class EquiptTipsView
{
    private const string Blocks = "panel/table/", PolishBlock = Blocks + "xilianAttr/";

    [Child] private ScrollView panel;
    [Child("panel/table")] private Table table;
    [Child] private SceneObject refineStar;
    [Child("refineStar/{0}", EquipTip.StarsAGrade)] private Sprite[] Stars;
    [Child(Blocks + "baseAttr")] private SceneObject baseAttr;
    [Child(Blocks + "equipSkill")] private SceneObject equipSkill;
    [Child(Blocks + "insertAttr")] private SceneObject insertAttr;
    [Child(Blocks + "refineAttr")] private SceneObject refineAttr;
    [Child(Blocks + "bestAttribute")] private SceneObject bestAttribute;
    [Child(Blocks + "strengthenAttr")] private SceneObject strengthenAttr;
    [Child(Blocks + "luckAttr")] private SceneObject luckAttr;
    [Child(Blocks + "specialAttr")] private SceneObject specialAttr;
    [Child(Blocks + "superAttr")] private SceneObject superAttr;
    [Child(Blocks + "xilianAttr")] private SceneObject xilianAttr;
    [Child(PolishBlock + "zhuan")] private Label polishTitle;
    [Child(PolishBlock + "Attrs/zhuan{0}", 5, From = 1)] private Label[] polishLines;
    [Child(PolishBlock + "leftButton")] private Button leftButton;
    [Child(PolishBlock + "rightButton")] private Button rightButton;

    private int xilianindex = 1;

    /// <summary>Two blocks that only scripts ask for.</summary>
    public void InitEquipSkill() => SetAttrValue(equipSkill, piece.IsOrdinary ? piece.Skill : "");

    public void InitInsertAttr() => SetAttrValue(insertAttr, piece.Gems);

    private void InitPolishPages()
    {
        leftButton.onClick = _ => InitXiLian(xilianindex - 1);
        rightButton.onClick = _ => InitXiLian(xilianindex + 1);
    }

    private void InitAttr()
    {
        foreach (var block in table.Object.Children) block.SetActive(false);
        refineStar.SetActive(piece.IsOrdinary);
        Stars.Light(piece.LitStars);
        if (piece.IsAmulet) SetAttrValue(baseAttr, piece.AmuletText); else SetAttrValue(baseAttr, piece.Base);
        SetAttrValue(specialAttr, piece.RingSpecial);
        if (piece.IsOrdinary)
        {
            SetAttrValue(strengthenAttr, piece.Strengthening);
            SetAttrValue(refineAttr, piece.Refining);
            SetAttrValue(bestAttribute, piece.Extra);
            InitXiLian(1);
            SetAttrValue(luckAttr, piece.Luck);
            SetAttrValue(superAttr, piece.Appraisal);
        }
        table.Reposition();
        panel.ResetPosition();
    }

    /// <summary>One of the place's sets of polished attributes; the set that is still empty is not turned to.</summary>
    private void InitXiLian(int page)
    {
        if (State != EquiptTipsState.EquipListShow || piece.Place?.polishAttrs is not [_, ..] sets) return;
        xilianindex = Math.Clamp(page, 1, sets.Count);
        var isEmpty = IdsOf(xilianindex).All(static id => id == 0);
        var isSeveral = sets.Count > 1;
        if (isEmpty && isSeveral) xilianindex = sets.Count - 1;
        polishTitle.Text = Word(isEmpty ? "EquiptTipsView_6000" : "EquiptTipsView_5900", xilianindex);
        foreach (var (i, line) in polishLines.Index()) line.Text = IdsOf(xilianindex).ElementAtOrDefault(i) is not 0 and var id ? piece.Polish(id) : "";
        foreach (var pager in (SceneObject[])[polishTitle.Object, leftButton.Object, rightButton.Object]) pager.SetActive(isSeveral);
        xilianAttr.SetActive(isSeveral || !isEmpty);

        IEnumerable<uint> IdsOf(int page) => sets.Find(set => set.slot == page)?.polish.Take(polishLines.Length) ?? [];
    }

    private static void SetAttrValue(SceneObject block, string text) => Write(block, "", "", text);

    private static void SetAttrValue(SceneObject block, IEnumerable<EquipTip.Line> lines)
    {
        var all = lines.Select(line => Levelled(block, line)).ToList();
        Write(block, string.Join('\n', all.Select(static line => line.Name)), string.Join('\n', all.Select(static line => line.Value)), "");
    }

    /// <summary>Where one column wraps, as values do with a suit's share, the other waits for it: each name stays beside its value.</summary>
    private static EquipTip.Line Levelled(SceneObject block, EquipTip.Line line)
    {
        var more = Rows("value", line.Value) - Rows("lab", line.Name);
        return new(line.Name + new string('\n', Math.Max(more, 0)), line.Value + new string('\n', Math.Max(-more, 0)));

        int Rows(string column, string text)
        {
            var label = block.Get<Label>(column)!;
            label.Text = "0";
            float row = label.Height;
            label.Text = text;
            return (int)MathF.Round(label.Height / row);
        }
    }

    private static void Write(SceneObject block, string names, string values, string text)
    {
        foreach (var (column, words) in (ReadOnlySpan<(string, string)>)[("lab", names), ("value", values), ("lab_value", text)])
        {
            var label = block.Get<Label>(column)!;
            label.Text = words;
            label.Object.SetActive(words != "");
        }
        block.SetActive(names != "" || text != "");
    }
}
