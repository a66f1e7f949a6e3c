namespace com.world.bases;

// Who lets the companions follow their master.

public partial class DancerAiController : Component
{
    public BaseControler? baseControler;
    public ActionControler? ActionController, MeController;
    public DancerVo? dancerVo;
    public ActionMgr? actionMgr;
}

public partial class GuardBaseController : Component
{
    public BaseControler? baseControler;
    public GuardVo? guardVo;
    public ActionMgr? actionMgr;
}

public partial class ElfNAiController : Component
{
    public ElfNVo? m_ElfNVo;
    public BaseControler? baseControler;
    public ActionMgr? m_actionMgr;
}

public partial class SpellbookAiController : Component
{
    public SpellbookVo? m_SpellbookVo;
    public BaseControler? baseControler;
    public ActionMgr? m_actionMgr;
}

/// <summary>The glow of a companion's body. It is out until somebody asks for it.</summary>
public partial class GuardEffectControler : Component
{
    private readonly List<ParticleEmitter> lights = [];

    protected override void OnCreate() => SetVisible(false);

    public void SetVisible(bool value)
    {
        if (lights.Count == 0) Object.Collect(lights, includeInactive: true);
        foreach (var light in lights) light.Object.SetActive(value);
    }
}
