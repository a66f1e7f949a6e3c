namespace com.game.module.Elf;

/// <summary>The piece "elf-qualities": five tabs, named after the quality that each lets through; 0 is all.</summary>
public sealed class QualityTabs
{
    private readonly Toggle all;

    public QualityTabs(SceneObject strip, Action changed)
    {
        all = strip.Get<Toggle>("0")!;
        foreach (var tab in strip.GetAllBelow<Toggle>(includeInactive: true))
            tab.OnChange.Add(() =>
            {
                if (!tab.Value || Quality == byte.Parse(tab.Name)) return;
                Quality = byte.Parse(tab.Name);
                changed();
            });
    }

    public byte Quality { get; private set; }

    /// <summary>For an opening page, which fills its list itself.</summary>
    public void Reset()
    {
        Quality = 0;
        all.Value = true;
    }
}
