using System.Numerics;

namespace com.game.module.Battle;

/// <summary>Totals for a dungeon without a panel of its own. Each swells for a moment when it changes.</summary>
public sealed class DungeonCopyView : SimpleView
{
    private Label[] lab_values = [];
    private uint[] values = [];

    protected override void Init()
    {
        lab_values = [.. view!.Children.Select(static child => child.Get<Label>()!)];
        values = new uint[lab_values.Length];
        foreach (var label in lab_values) label.Object.SetActive(false);
    }

    protected override void OnRemove()
    {
        foreach (var label in lab_values) label.Text = "";
        Array.Clear(values);
    }

    public void SetInfo(string type, uint value, int index)
    {
        var label = lab_values[index];
        label.Text = $"{type} x {value}";
        label.Object.SetActive(true);
        if (values[index] == value) return;
        values[index] = value;
        var swell = label.Get<ScaleTween>()!;
        swell.From = Vector3.One;
        swell.Begin();
    }
}
