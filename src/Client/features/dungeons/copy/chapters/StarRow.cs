namespace com.game.module.Copy;

/// <summary>Lights the stars of the piece "three-stars".</summary>
public static class StarRow
{
    /// <param name="lit">The path from a star to what is shown when it is won.</param>
    public static void Show(SceneObject stars, int count, string lit = "/star1")
    {
        for (var star = 1; star <= AwardMode.BestGrade; star++) stars.Find($"{star}{lit}")!.SetActive(count >= star);
    }
}
