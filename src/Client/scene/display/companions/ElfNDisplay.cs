namespace com.world.bases;

/// <summary>The elf that follows a player. When it has grown it leaves a trail.</summary>
public partial class ElfNDisplay : ActionDisplay
{
    private readonly LatestModel trail = new();

    public bool IsTrailing { get; set; }

    /// <summary>The trail, and the bone from which it comes.</summary>
    public SceneObject? m_EffectObj { get; private set; }
    public SceneObject? m_EffectPos { get; private set; }

    public override void AddScript(SceneObject go)
    {
        if (go.Get<ActionControler>() != null) return;
        var controler = Control(go.Add<ActionControler>());
        var ai = go.GetOrAdd<ElfNAiController>();
        ai.m_ElfNVo = Vo as ElfNVo;
        ai.baseControler = controler;
        ai.m_actionMgr = GoCloth?.Get<ActionMgr>();
        TakeBox(touchable: false);
        AddTrail((Vo as ElfNVo)?.ElfNInfo);
    }

    private void AddTrail(SysElfVo? elf)
    {
        DisposeEffect();
        m_EffectPos = elf == null ? null : GoCloth?.Find(elf.bone_path);
        if (m_EffectPos == null || elf!.effect < 1 || !IsTrailing) return;
        trail.LoadTemplate(UrlUtils.GetMainEffectUrl($"{elf.effect}"), template =>
        {
            if (!m_EffectPos.Exists) return;
            m_EffectObj = SceneObject.Copy(template, m_EffectPos);
            ChangeEffectScale(m_EffectObj);
        });
    }

    public void DisposeEffect()
    {
        trail.Forget();
        Dispose(m_EffectObj);
        m_EffectObj = null;
    }

    public override void Dispose()
    {
        DisposeEffect(); // the body is kept for other elves
        base.Dispose();
    }
}
