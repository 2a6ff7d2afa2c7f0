using System;

namespace Platform.Templates;

/// <summary>Something in a template that cannot be used; the message says what, the reader adds where.</summary>
sealed class TemplateError(string message) : Exception(message);
