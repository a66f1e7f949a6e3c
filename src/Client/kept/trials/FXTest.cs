using System.Numerics;

namespace com.game.module.test;

/// <summary>Shows effects one after another at its object's place, for whoever makes them. Nothing in the game adds it.</summary>
public sealed class FXTest : Component
{
    private int index;

    public List<SceneObject> effects = [];
    public float ScaleFactor = 1;
    public Vector3 Offset;
    public int value = 1;

    /// <summary>The effect that is shown.</summary>
    [NotStored] public SceneObject? obj;
    [NotStored] public Animator? animator;

    public void CreateObject()
    {
        obj?.Destroy();
        obj = index < effects.Count ? SceneObject.Copy(effects[index]) : null;
        obj?.Transform.Position = Transform.Position + Offset;
    }

    public void ToAttack1() => Attack(1);
    public void ToAttack2() => Attack(2);
    public void ToAttack3() => Attack(3);
    public void ToAttack4() => Attack(4);

    protected override void OnStart() => animator = Get<Animator>();

    protected override void OnStep()
    {
        if (DebugScreen.Button("ShowEffect", 0, 0, 100, 20))
        {
            index = 0;
            CreateObject();
        }
        if (!DebugScreen.Button("连招", 200, 0, 100, 20) || effects.Count == 0) return;
        CreateObject();
        index = (index + 1) % effects.Count;
    }

    private void Attack(int number) => animator?.SetInteger("curValue", number);
}
