namespace com.game.module.Role;

/// <summary>How a role's power is shared among the elements: ice fills the bar from the left, thunder from the right, and fire has the rest.</summary>
public static class ElementBar
{
    /// <summary>The length of the bar, and how far the signs keep from each other.</summary>
    private const float bgCount = 345, cutCount = 2;

    /// <param name="holder">Has the bars "ice" and "thunder".</param>
    /// <param name="signs">The path of the object at the bar's left end that bears the three signs.</param>
    public static void Show(SceneObject holder, string signs, BaseRoleVo role)
    {
        var (ice, thunder) = (role.RatioIceFrost / 10000f, role.RatioThunder / 10000f);
        holder.Get<ProgressBar>("ice")!.Value = ice;
        holder.Get<ProgressBar>("thunder")!.Value = thunder;
        var places = Places(ice, thunder);
        Put("ice", places.Ice);
        Put("fire", places.Fire);
        Put("thunder", places.Thunder);

        void Put(string sign, float x) => holder.Find($"{signs}/{sign}")!.Transform.LocalPosition = new(x, 0, 0);
    }

    /// <summary>Each sign stands near the middle of its share.</summary>
    public static (float Ice, float Fire, float Thunder) Places(float ice, float thunder) =>
        (ice * bgCount / 2 - 2 * cutCount, (ice + (1 - ice - thunder) / 2) * bgCount - cutCount, (1 - thunder / 2) * bgCount + cutCount);
}
