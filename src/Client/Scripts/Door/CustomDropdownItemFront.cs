/// <summary>Scripts end an entry's callbacks by the name of the hook, which they can't reach.</summary>
static class CustomDropdownItemFront
{
    public static void OnDestroy(CustomDropdownItem item) => item.DropCallbacks();
}
