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

    /// <summary>A row without a text shows none.</summary>
    public void ShowGains(IReadOnlyList<string> texts) => Write("linshinum", "up", texts);

    public void ShowNext(IReadOnlyList<string> values) => Write("addnum", "Sprite", [.. values.Select(static value => $"[09C600]{value}[-]")]);

    private void Write(string label, string mark, IReadOnlyList<string> texts)
    {
        foreach (var (i, row) in rows.Index())
        {
            row.Get<Label>(label)!.Text = texts.ElementAtOrDefault(i) ?? "";
            row.Find(label)!.SetActive(i < texts.Count);
            row.Find(mark)?.SetActive(i < texts.Count);
        }
    }
}
