namespace com.game.module.Advance;

/// <summary>A track's attributes. Beside each value stands what the wish value has brought so far, or the value at the next stage.</summary>
public sealed class AttributeRows(SceneObject grid)
{
    private readonly SceneObject[] rows = [.. grid.Children];

    public void Show(uint[][] attributes, IReadOnlyList<string> values)
    {
        foreach (var (i, row) in rows.Index())
        {
            row.SetActive(i < attributes.Length);
            if (i >= attributes.Length) continue;
            row.Get<Label>()!.Text = PlayerConst.getPropertyNameById((PropertyConst)attributes[i][0], false) + "：";
            row.Get<Label>("num")!.Text = values[i];
        }
    }

    /// <summary>Where there is none yet, nothing is written.</summary>
    /// <param name="words">The key with which they are written.</param>
    public void ShowGains(uint[][] attributes, uint[] gains, string words) => Write("linshinum", "up",
        [.. gains.Zip(attributes, (gain, pair) => gain == 0 ? "" : Word(words, VoUtils.GetAttrValue(pair[0], 0, gain)))]);

    public void ShowNext(IReadOnlyList<string> values) => Write("addnum", "Sprite", [.. values.Select(static value => $"[09C600]{value}[-]")]);

    private void Write(string label, string mark, IReadOnlyList<string> texts)
    {
        foreach (var (i, row) in rows.Index())
        {
            var text = row.Get<Label>(label)!.Text = texts.ElementAtOrDefault(i) ?? "";
            row.Find(label)!.SetActive(text != "");
            row.Find(mark)?.SetActive(text != "");
        }
    }
}
