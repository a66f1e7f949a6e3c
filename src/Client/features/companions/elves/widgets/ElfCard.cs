namespace com.game.module.Elf;

/// <summary>One elf at large: the pieces "elf-title" and "elf-stage" below one object. A click makes the model show off again.</summary>
public sealed class ElfCard
{
    private readonly Label name, quality;
    private readonly Sprite element;
    private readonly SceneObject starRow;
    private readonly Sprite[] stars;
    private readonly ModelStage stage;

    public ElfCard(SceneObject root)
    {
        name = root.Get<Label>("lab_name")!;
        quality = root.Get<Label>("lab_qlty")!;
        element = root.Get<Sprite>("lab_qlty/spr_type")!;
        starRow = root.Find("stars")!;
        stage = root.Get<ModelStage>("modebg")!;
        stars = [.. starRow.Children.Select(static star => star.Get<Sprite>()!)];
        stage.Object.GetOrAdd<UIWidgetContainer>().onClick = _ => ShowOff();
        Clear();
    }

    public void Show(SysElfVo kind, int star)
    {
        ShowTitle(kind, star);
        LoadModel(kind);
    }

    public void ShowTitle(SysElfVo kind, int star)
    {
        name.Text = kind.name;
        element.SpriteName = ElfMode.ElfTypeIconByType(kind.type);
        quality.Text = ElfMode.GetElfQultColor(kind.qlty) + ElfMode.GetElfQlty(kind.qlty);
        starRow.SetActive(true);
        stars.Light(star);
    }

    /// <summary>The kind that stands there already only shows off.</summary>
    public void LoadModel(SysElfVo kind, bool isTrailing = false)
    {
        if (stage.Display is ElfNDisplay { Vo: ElfNVo standing } display && (standing.m_ElfId, display.IsTrailing) == (kind.id, isTrailing)) ShowOff();
        else stage.Show(ready => Exhibits.Elf(kind.id, ready, isTrailing), new(kind.model_show, Height: kind.height_show));
    }

    public void Clear()
    {
        name.Text = quality.Text = element.SpriteName = "";
        starRow.SetActive(false);
        stage.Clear();
    }

    private void ShowOff()
    {
        if (stage.Model != null) stage.Display?.PlayUIShow(callBack: null, Cancel: false);
    }
}
