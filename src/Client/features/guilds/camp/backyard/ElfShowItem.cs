namespace com.game.module.Camp;

/// <summary>One place in the yard, and the elf that stands on it.</summary>
public sealed class ElfShowItem
{
    private const float EffectScale = 150;

    private readonly SysBackyardElfVo backyard;
    private readonly ModelStage stage;
    private SceneObject? effect;

    public ElfShowItem(SceneObject obj, SysBackyardElfVo backyard)
    {
        parent = obj;
        this.backyard = backyard;
        stage = obj.Get<ModelStage>()!;
        obj.Transform.LocalPosition = new(backyard.pos[0], backyard.pos[1], backyard.pos[2]);
    }

    public SceneObject parent { get; }

    public void SetChapterVo(uint id)
    {
        if ((stage.Display?.Vo as ElfNVo)?.m_ElfId == id) return;
        stage.Show(ready => Exhibits.Elf(id, ready), new(backyard.size, backyard.angle[1]) { Tilt = backyard.angle[0], Lean = backyard.angle[2] });
    }

    public void Destory() => stage.Clear();

    public void ShowOff()
    {
        if (stage.Model != null) stage.Display?.PlayUIShow(callBack: null, Cancel: false);
    }

    /// <summary>For scripts: keeps an effect ready on this place, in the stead of the last.</summary>
    public void OpenEffectCreatedCallback(SceneObject go)
    {
        if (!parent.Exists)
        {
            go.Destroy();
            return;
        }
        effect?.Destroy();
        effect = go;
        go.SetParent(parent);
        go.SetLayer(Layers.TopUI);
        go.Transform.LocalPosition = default;
        go.Transform.LocalScale = new(EffectScale);
        go.SetActive(false);
    }
}
